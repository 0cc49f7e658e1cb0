import {Pressable, Text, View} from 'react-native'
import {imageFromUrl} from '@/data/repositories/mappers/images'
import type {BarMessage} from '@/platform/tab-bar/tabBarStore'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {CheckIcon, CloseIcon} from '@/ui/icons'
import {AppImage} from '@/ui/images'

type MessageBarContentProps = {
  message: BarMessage
  /** As wide it stays while the bar grows and shrinks around it, or its end would come and go. */
  width: number
}

export function MessageBarContent({message, width}: MessageBarContentProps) {
  const styles = useStyles()
  const {onPress, actionText} = message
  const row = (
    <View style={[styles.filling, {width}]}>
      <MessageRow message={message} />
    </View>
  )

  if (!onPress || actionText) return <View style={styles.window}>{row}</View>
  return (
    <Pressable role="button" onPress={onPress} style={styles.window}>
      {row}
    </Pressable>
  )
}

type MessageBarMeasureProps = {message: BarMessage; onWidth: (width: number) => void}

/** An unseen copy of the message at its natural width, to which the bar then springs. */
export function MessageBarMeasure({message, onWidth}: MessageBarMeasureProps) {
  const styles = useStyles()

  return (
    <View
      aria-hidden
      style={styles.measure}
      onLayout={({nativeEvent}) => onWidth(Math.ceil(nativeEvent.layout.width))}
    >
      <MessageRow message={message} isMeasured />
    </View>
  )
}

function MessageRow({message, isMeasured}: {message: BarMessage; isMeasured?: boolean}) {
  const styles = useStyles()
  const {inverted} = useTheme().colors
  const {type, text, imageUrl, actionText, onPress} = message
  const Mark = type === 'error' ? CloseIcon : CheckIcon

  return (
    <View
      role={isMeasured ? undefined : 'alert'}
      accessibilityLiveRegion="polite"
      style={[styles.row, !isMeasured && styles.filling]}
    >
      {imageUrl && (
        <AppImage source={imageFromUrl(imageUrl)} contentFit="cover" style={styles.image} />
      )}
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit={!isMeasured}
        style={[styles.text, !isMeasured && styles.growing]}
      >
        {text}
      </Text>
      {actionText ? (
        <CustomPressable onPress={onPress} style={styles.action}>
          <Text numberOfLines={1} style={styles.actionText}>
            {actionText}
          </Text>
        </CustomPressable>
      ) : (
        <View style={styles.mark}>
          <Mark size={20} color={inverted} />
        </View>
      )}
    </View>
  )
}

const useStyles = createStyles(({colors, typography, spacing, borderRadius}) => {
  const capsule = {
    height: 28,
    flexShrink: 0,
    borderRadius: borderRadius.full,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.primary,
  } as const
  return {
    filling: {flex: 1},
    window: {
      flex: 1,
      height: '100%',
      alignItems: 'center',
      overflow: 'hidden',
      borderRadius: borderRadius.full,
    },
    measure: {position: 'absolute', opacity: 0, alignSelf: 'flex-start', pointerEvents: 'none'},
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.xs,
      paddingLeft: spacing.md,
      paddingRight: 10,
    },
    image: {width: 24, height: 24, borderRadius: borderRadius.full},
    text: {...typography.regularPlus, color: colors.primary},
    growing: {flex: 1},
    action: {...capsule, paddingHorizontal: spacing.sm},
    actionText: {...typography.buttonSmall, color: colors.inverted},
    mark: {...capsule, width: 28},
  }
})
