// Fails when the Android app would ask for another permission than these. A library's update can add one.
import {execFileSync} from 'node:child_process'

const allowed = [
  'INTERNET',
  'POST_NOTIFICATIONS',
  'READ_CONTACTS',
  'READ_EXTERNAL_STORAGE',
  'READ_MEDIA_IMAGES',
  'READ_MEDIA_VIDEO',
  'READ_MEDIA_VISUAL_USER_SELECTED',
  'VIBRATE',
  'WRITE_EXTERNAL_STORAGE',
]

const config = execFileSync('expo', ['config', '--type', 'introspect', '--json'], {
  encoding: 'utf8',
  stdio: ['ignore', 'pipe', 'ignore'],
  shell: process.platform === 'win32',
})
const {manifest} = JSON.parse(config)._internal.modResults.android.manifest
const asked = manifest['uses-permission']
  .map(permission => permission.$)
  .filter(permission => permission['tools:node'] !== 'remove')
  .map(permission => permission['android:name'].replace('android.permission.', ''))
  .toSorted()

if (asked.join() !== allowed.join()) {
  console.error(`The Android app asks for:\n  ${asked.join(' ')}\nallowed:\n  ${allowed.join(' ')}`)
  process.exit(1)
}
console.log(`The Android app asks for ${asked.length} permissions, all of them allowed.`)
