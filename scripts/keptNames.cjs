const {appendFileSync, readFileSync} = require('node:fs')
const {withDangerousMod} = require('expo/config-plugins')

/**
 * The sheet library looks this field up by its name. Renamed by code shrinking, it would not be
 * found, and a list in a sheet would stop scrolling once a sheet above it has closed.
 */
const RULE = `
-keepclassmembers class com.google.android.material.bottomsheet.BottomSheetBehavior {
  *** nestedScrollingChildRef;
}
`

module.exports = config =>
  withDangerousMod(config, [
    'android',
    mod => {
      const rules = `${mod.modRequest.platformProjectRoot}/app/proguard-rules.pro`
      if (!readFileSync(rules, 'utf8').includes(RULE)) appendFileSync(rules, RULE)
      return mod
    },
  ])
