import type {ReactNode} from 'react'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles} from '@/platform/theme'
import {HEADER_CONTENT_HEIGHT, HEADER_HORIZONTAL_INSET} from '@/ui/layout'

/** Lies over what a search finds, with the field and its buttons in a row. */
export function SearchHeaderFrame({children}: {children: ReactNode}) {
  const styles = useStyles()
  const {top} = useSafeAreaInsets()

  return (
    <View style={[styles.header, {paddingTop: top}]}>
      <View style={styles.row}>{children}</View>
    </View>
  )
}

const useStyles = createStyles(({colors}) => ({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 101,
    backgroundColor: colors.background,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEADER_CONTENT_HEIGHT,
    paddingHorizontal: HEADER_HORIZONTAL_INSET,
  },
}))
