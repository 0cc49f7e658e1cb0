import {TrueSheetProvider} from '@lodev09/react-native-true-sheet'
import {useEffect} from 'react'
import {ScrollView, Text} from 'react-native'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {KeyboardProvider} from 'react-native-keyboard-controller'
import {ReducedMotionConfig, ReduceMotion} from 'react-native-reanimated'
import {SafeAreaProvider} from 'react-native-safe-area-context'
import {startHardwareBack} from '@/platform/pages/hardwareBack'
import {useReducedMotion} from '@/platform/reducedMotion'
import {createStyles} from '@/platform/theme'
import {AppAlertHost, AppToast} from '@/ui/feedback'
import {SheetBackdrop} from '@/ui/sheets'
import {rooms} from './rooms'

export function GalleryPage() {
  const styles = useStyles()
  const reducedMotion = useReducedMotion()
  useEffect(() => startHardwareBack(() => {}), [])

  const wanted = new URLSearchParams(globalThis.location?.search).get('gallery')
  const shownRooms = Object.entries(rooms).filter(([name]) => !wanted || name === wanted)

  return (
    <GestureHandlerRootView style={styles.screen}>
      <SafeAreaProvider>
        <KeyboardProvider>
          <TrueSheetProvider>
            <ReducedMotionConfig mode={reducedMotion ? ReduceMotion.Always : ReduceMotion.Never} />
            <ScrollView contentContainerStyle={styles.page}>
              {shownRooms.flatMap(([name, Room]) => [
                <Text key={`${name} sign`} role="heading" style={styles.sign}>
                  {name}
                </Text>,
                <Room key={name} />,
              ])}
            </ScrollView>
            <SheetBackdrop />
            <AppToast />
            <AppAlertHost />
          </TrueSheetProvider>
        </KeyboardProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  page: {padding: spacing.md, gap: spacing.md},
  sign: {...typography.heading.xl, marginTop: spacing.xl, color: colors.primary},
}))
