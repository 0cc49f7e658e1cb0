import {useIsFocused} from '@react-navigation/native'
import {StatusBar} from 'expo-status-bar'
import {useState} from 'react'
import {type SharedValue, useAnimatedReaction} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'

/** White signs in the status bar while a cover is behind them, until the bar over it is solid. */
export function CoverStatusBar({progress}: {progress: SharedValue<number>}) {
  const isFocused = useIsFocused()
  const [isSolid, setSolid] = useState(false)
  useAnimatedReaction(
    () => progress.get() >= 1,
    (solid, before) => {
      if (solid !== before) scheduleOnRN(setSolid, solid)
    },
  )
  return isFocused && !isSolid ? <StatusBar style="light" /> : null
}
