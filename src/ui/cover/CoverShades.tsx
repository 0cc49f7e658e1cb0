import {LinearGradient} from 'expo-linear-gradient'
import {StyleSheet, View} from 'react-native'
import {createStyles} from '@/platform/theme'

/** Darkens a cover behind the buttons at its top and the texts at its bottom. */
export function CoverShades() {
  const styles = useStyles()
  return (
    <>
      <LinearGradient colors={['rgba(0,0,0,0.35)', 'rgba(0,0,0,0)']} style={styles.top} />
      <LinearGradient colors={['rgba(0,0,0,0)', 'rgba(0,0,0,0.7)']} style={styles.bottom} />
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
    top: '45%',
    left: 0,
    right: 0,
    bottom: 0,
    pointerEvents: 'none',
  },
  veil: {...StyleSheet.absoluteFill, backgroundColor: colors.scrim, pointerEvents: 'none'},
}))
