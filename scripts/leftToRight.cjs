const {AndroidConfig, withAndroidManifest} = require('expo/config-plugins')

/** Tavik speaks no language that runs from right to left, so it is not mirrored on phones that do. */
module.exports = config =>
  withAndroidManifest(config, manifest => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults)
    application.$['android:supportsRtl'] = 'false'
    return manifest
  })
