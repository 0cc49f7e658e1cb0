const {AndroidConfig, withAndroidManifest} = require('expo/config-plugins')

/**
 * Larger letters, another language of the phone, a keyboard: the app copes with them as it runs.
 * Android would else begin all its screens anew, and half-written words would be gone.
 */
const CHANGES = ['fontScale', 'locale', 'layoutDirection', 'navigation']

module.exports = config =>
  withAndroidManifest(config, manifest => {
    const activity = AndroidConfig.Manifest.getMainActivityOrThrow(manifest.modResults)
    const known = activity.$['android:configChanges'].split('|')
    activity.$['android:configChanges'] = [...new Set([...known, ...CHANGES])].join('|')
    return manifest
  })
