import type {ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {AppSheet, type AppSheetProps} from './AppSheet'
import {SheetGrabber} from './SheetGrabber'

type SheetFrameProps = Pick<
  AppSheetProps,
  'visible' | 'onClose' | 'onDidPresent' | 'label' | 'detents' | 'scrollableRef'
> & {
  /** Room below the content. */
  bottomGap?: number
  children: ReactNode
}

/** A sheet with the app's grabber bar. */
export function SheetFrame({detents, bottomGap = 12, children, ...sheetProps}: SheetFrameProps) {
  const fillsSheet = detents !== undefined && !detents.includes('auto')

  return (
    <AppSheet {...sheetProps} detents={detents}>
      <View style={[{paddingBottom: bottomGap}, fillsSheet && styles.filling]}>
        <SheetGrabber />
        {children}
      </View>
    </AppSheet>
  )
}

const styles = StyleSheet.create({filling: {flex: 1}})
