import {type ReactNode, useState} from 'react'
import {useTranslation} from 'react-i18next'
import Animated, {useAnimatedStyle, useDerivedValue} from 'react-native-reanimated'
import {useIsInFront} from '@/platform/pages/useIsInFront'
import {useReducedMotion} from '@/platform/reducedMotion'
import {createStyles} from '@/platform/theme'
import {withMouse} from '@/platform/touch-and-keys/withMouse'
import {usePressMotion} from '@/ui/buttons'
import {useCoachmarkCompleted} from './completion'
import {GesturePointer} from './GesturePointer'
import {fingerPressAt, HOLD_ROUND_MS, tilePressAt} from './holdMotion'
import {Scrim} from './Scrim'
import {useRounds} from './useRounds'
import {useScreenReaderOn} from './useScreenReaderOn'

const POINTER_SIZE = 28
/** A lower tile has no room for the label. */
const LABEL_ROOM = 110

type HoldToSaveCoachmarkProps = {
  /** The tile's place in its list; only the first one shows the hint. */
  index: number
  /** How much of the tile's lower end stays free. */
  scrimBottomInset?: number
  children: ReactNode
}

export function HoldToSaveCoachmark({index, children, ...hint}: HoldToSaveCoachmarkProps) {
  return index === 0 ? <FirstTile {...hint}>{children}</FirstTile> : children
}

function FirstTile({scrimBottomInset = 0, children}: Omit<HoldToSaveCoachmarkProps, 'index'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const [height, setHeight] = useState(0)
  const isFocused = useIsInFront()
  const isCompleted = useCoachmarkCompleted('holdToSave')
  const isScreenReaderOn = useScreenReaderOn()
  const isActive = isFocused && !isCompleted && !isScreenReaderOn

  const isStill = useReducedMotion()
  const moment = useRounds(isActive && !isStill, HOLD_ROUND_MS)
  const fingerPress = useDerivedValue(() => fingerPressAt(moment.get()))
  const tileStyle = useAnimatedStyle(() => {
    const press = tilePressAt(moment.get())
    return {opacity: 1 - 0.1 * press, transform: [{scale: 1 - 0.04 * press}]}
  })
  // A scrim that stayed as it is would frame the tile that gives way beneath it.
  const {pressStyle, shrink, growBack} = usePressMotion()

  return (
    <Animated.View
      {...withMouse({onTouchStart: shrink, onTouchEnd: growBack, onTouchCancel: growBack})}
      onLayout={event => setHeight(event.nativeEvent.layout.height)}
      style={[styles.tile, tileStyle]}
    >
      {children}
      {isActive ? (
        <Scrim
          pointer={<GesturePointer progress={fingerPress} size={POINTER_SIZE} />}
          label={height - scrimBottomInset >= LABEL_ROOM ? t('coachmarks.holdToSave') : undefined}
          labelLines={2}
          maxWidth="84%"
          style={[styles.scrim, {bottom: scrimBottomInset}, pressStyle]}
        />
      ) : null}
    </Animated.View>
  )
}

const useStyles = createStyles(({borderRadius, colors}) => ({
  tile: {flex: 1, backgroundColor: colors.background},
  scrim: {borderRadius: borderRadius.element},
}))
