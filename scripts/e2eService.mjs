// Browser tests of an app that talks to the test service instead of its built-in mock backend.
//
//   npm run e2e:service
import {spawnSync} from 'node:child_process'

const servicePort = process.env.SERVICE_PORT ?? '4010'
const env = {
  ...process.env,
  SERVICE_PORT: servicePort,
  EXPO_NO_DOTENV: 'true',
  EXPO_PUBLIC_DATA_SOURCE: 'api',
  EXPO_PUBLIC_GALLERY: 'true',
  EXPO_PUBLIC_API_URLS: `http://127.0.0.1:${servicePort}/graphql`,
}

function run(...command) {
  const {status} = spawnSync('npx', command, {env, stdio: 'inherit'})
  if (status !== 0) process.exit(status ?? 1)
}

run('expo', 'export', '-p', 'web', '--output-dir', 'dist-service')
run('playwright', 'test', '--config', 'playwright.service.config.mts', ...process.argv.slice(2))
