import {useEffect, useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {StyleSheet, Text, View} from 'react-native'
import Animated, {
  Easing,
  FadeIn,
  FadeOut,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated'
import {createStyles} from '@/platform/theme'
import {MuteIcon, PauseIcon, PlayIcon, UnmuteIcon} from '@/ui/icons'

export type VideoFeedbackKind = 'muted' | 'unmuted' | 'paused' | 'resumed' | 'no-audio'

const ICON_MS = 800
const TEXT_MS = 1_500
const GROWTH = {duration: 150, easing: Easing.out(Easing.cubic)}

/** What the last touch has done; `null` once that was shown long enough. */
export function useVideoFeedback() {
  const [kind, setKind] = useState<VideoFeedbackKind | null>(null)
  const scale = useSharedValue(1)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  function show(next: VideoFeedbackKind) {
    if (next !== 'no-audio') {
      scale.set(0.5)
      scale.set(withTiming(1, GROWTH))
    }
    setKind(next)
    clearTimeout(timer.current)
    timer.current = setTimeout(() => setKind(null), next === 'no-audio' ? TEXT_MS : ICON_MS)
  }
  return {kind, scale, show}
}

type VideoActionFeedbackProps = {kind: VideoFeedbackKind | null; scale: SharedValue<number>}

export function VideoActionFeedback({kind, scale}: VideoActionFeedbackProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const scaleStyle = useAnimatedStyle(() => ({transform: [{scale: scale.get()}]}))
  if (!kind) return null

  return (
    <Animated.View
      key={kind}
      entering={FadeIn.duration(150)}
      exiting={FadeOut.duration(200)}
      style={styles.layer}
    >
      {kind === 'no-audio' ? (
        <View style={styles.textPill}>
          <Text style={styles.text}>{t('element.videoNoAudio')}</Text>
        </View>
      ) : (
        <Animated.View style={[styles.iconPill, scaleStyle]}>
          <ActionFeedbackIcon kind={kind} />
        </Animated.View>
      )}
    </Animated.View>
  )
}

function ActionFeedbackIcon({kind}: {kind: Exclude<VideoFeedbackKind, 'no-audio'>}) {
  const Icon = ICONS[kind]
  return <Icon size={kind === 'resumed' ? 20 : 24} color="white" />
}

const ICONS = {muted: MuteIcon, unmuted: UnmuteIcon, paused: PauseIcon, resumed: PlayIcon}

const PILL_COLOR = 'rgba(0, 0, 0, 0.58)'

const useStyles = createStyles(({borderRadius, colorPalette, typography}) => ({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  textPill: {
    maxWidth: '90%',
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: borderRadius.full,
    backgroundColor: PILL_COLOR,
  },
  text: {
    ...typography.captionPlus,
    fontSize: 13,
    textAlign: 'center',
    color: colorPalette.white,
  },
  iconPill: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: PILL_COLOR,
  },
}))
