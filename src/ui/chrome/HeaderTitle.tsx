import {type ReactNode, useLayoutEffect, useRef, useState} from 'react'
import {Text, View, type ViewInstance} from 'react-native'
import {createStyles} from '@/platform/theme'
import {HEADER_CONTROL_SIZE, HEADER_HORIZONTAL_INSET} from '@/ui/layout'
import {readFirst} from '@/ui/top-layer'
import {useTitleFit} from './useTitleFit'

type HeaderTitleProps = {
  title?: string
  /** What stands at the end of the bar. */
  children?: ReactNode
}

/** Stands in the middle of its bar, or as near to it as a wide button at the end allows. */
export function HeaderTitle({title, children}: HeaderTitleProps) {
  const styles = useStyles()
  const end = useRef<ViewInstance>(null)
  const [endWidth, setEndWidth] = useState(HEADER_CONTROL_SIZE)
  const fit = useTitleFit(title, endWidth > HEADER_CONTROL_SIZE)

  useLayoutEffect(() => {
    const {width = 0} = end.current?.getBoundingClientRect() ?? {}
    setEndWidth(Math.max(width, HEADER_CONTROL_SIZE))
  }, [children])

  return (
    <>
      {title ? (
        <View style={styles.layer}>
          <View style={[styles.room, {width: ROOM_OF_CONTROL}]} />
          <View style={[styles.balance, {width: endWidth - HEADER_CONTROL_SIZE}]} />
          <Text ref={readFirst} role="heading" {...fit} style={styles.title}>
            {title}
          </Text>
          <View style={[styles.room, {width: ROOM_OF_CONTROL - HEADER_CONTROL_SIZE + endWidth}]} />
        </View>
      ) : null}
      <View ref={end} style={styles.end}>
        {children}
      </View>
    </>
  )
}

const GAP = 8
const ROOM_OF_CONTROL = HEADER_HORIZONTAL_INSET + HEADER_CONTROL_SIZE + GAP

const useStyles = createStyles(({colors, typography}) => ({
  layer: {
    position: 'absolute',
    inset: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  room: {flexShrink: 0},
  // Gives way before the title loses anything.
  balance: {flexShrink: 1e6},
  title: {
    ...typography.largePlus,
    flexGrow: 1,
    flexShrink: 1,
    maxWidth: '60%',
    textAlign: 'center',
    color: colors.primary,
  },
  // A large word shrinks here, and leaves room for the title.
  end: {minWidth: HEADER_CONTROL_SIZE, maxWidth: 120},
}))
