import {defineConfig} from '@playwright/test'
import config from './playwright.config.mts'

const port = Number(process.env.E2E_PORT ?? 4174)
const servicePort = process.env.SERVICE_PORT ?? '4010'

/** See scripts/e2eService.mjs, which builds the app for it. */
export default defineConfig({
  ...config,
  testMatch: ['onboarding', 'publish', 'saving', 'serviceRoads', 'talking', 'uploads'].map(
    name => `${name}.spec.ts`,
  ),
  // All share the service's world and its faults.
  workers: 1,
  projects: [{name: 'service'}],
  use: {...config.use, baseURL: `http://127.0.0.1:${port}`},
  webServer: [
    {
      command: 'node tools/service/start.cjs',
      env: {PORT: servicePort},
      url: `http://127.0.0.1:${servicePort}/healthz`,
    },
    {
      command: 'node scripts/serve.mjs dist-service',
      env: {PORT: String(port)},
      url: `http://127.0.0.1:${port}`,
    },
  ],
})
