import {LinearGradient} from 'expo-linear-gradient'
import {StyleSheet, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {useLargeText} from '@/ui/layout'

/** Darkens a cover behind the buttons at its top and the texts at its bottom. */
export function CoverShades() {
  const styles = useStyles()
  // Large texts reach further up.
  const top = useLargeText() ? 0 : '45%'
  return (
    <>
      <LinearGradient colors={['rgba(0,0,0,0.35)', 'rgba(0,0,0,0)']} style={styles.top} />
      <LinearGradient
        colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.7)']}
        style={[styles.bottom, {top}]}
      />
    </>
  )
}

/** Lies under a cover: while there is no picture, white texts would be lost on the card itself. */
export function CoverVeil() {
  return <View style={useStyles().veil} />
}

const useStyles = createStyles(({colors}) => ({
  top: {position: 'absolute', top: 0, left: 0, right: 0, height: 250, pointerEvents: 'none'},
  bottom: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    pointerEvents: 'none',
  },
  veil: {...StyleSheet.absoluteFill, backgroundColor: colors.scrim, pointerEvents: 'none'},
}))
