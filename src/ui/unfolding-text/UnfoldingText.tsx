import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {
  type StyleProp,
  Text,
  type TextStyle,
  useWindowDimensions,
  type ViewStyle,
} from 'react-native'
import Animated, {useAnimatedStyle, useDerivedValue, withSpring} from 'react-native-reanimated'
import {createStyles} from '@/platform/theme'
import {getCollapsedText, type TextLine} from './collapsedText'
import {TextOfLines} from './TextOfLines'

const EXPANSION_SPRING_CONFIG = {duration: 275, dampingRatio: 1}

type UnfoldingTextProps = {
  text: string
  /** Two if not given. */
  numberOfLines?: number
  /** Ends the shortened text. */
  collapsedTextSuffix?: string
  containerStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  moreTextStyle?: StyleProp<TextStyle>
  /** For long texts above a list: once unfolded, only the first lines take touches, and fold it again. */
  letsDragsThrough?: boolean
  /** Told before the text begins to unfold or fold. */
  onFold?: (isUnfolded: boolean) => void
}

/** A text that unfolds when it is pressed. */
export function UnfoldingText({
  numberOfLines = 2,
  collapsedTextSuffix,
  ...description
}: UnfoldingTextProps) {
  const {t} = useTranslation()
  const {fontScale} = useWindowDimensions()
  const suffix = collapsedTextSuffix ?? ` ... ${t('cluster.more').toLowerCase()}`
  return (
    // Another text starts anew: folded, and not measured yet.
    <MeasuredText
      key={`${fontScale} ${numberOfLines} ${suffix} ${description.text}`}
      {...description}
      numberOfLines={numberOfLines}
      suffix={suffix}
    />
  )
}

type MeasuredTextProps = Omit<UnfoldingTextProps, 'collapsedTextSuffix'> & {
  numberOfLines: number
  suffix: string
}

function MeasuredText({
  text,
  numberOfLines,
  suffix,
  containerStyle,
  textStyle,
  moreTextStyle,
  letsDragsThrough = false,
  onFold,
}: MeasuredTextProps) {
  const styles = useStyles()
  // Undefined until it is measured, null if the whole text has room.
  const [foldedText, setFoldedText] = useState<string | null>()
  const [isUnfolded, setUnfolded] = useState(false)
  const [foldedHeight, setFoldedHeight] = useState<number>()
  const [fullHeight, setFullHeight] = useState<number>()

  const unfolding = useDerivedValue(
    () => withSpring(isUnfolded ? 1 : 0, EXPANSION_SPRING_CONFIG),
    [isUnfolded],
  )
  const frameStyle = useAnimatedStyle(() =>
    foldedHeight === undefined || fullHeight === undefined
      ? {}
      : {height: foldedHeight + (fullHeight - foldedHeight) * unfolding.get()},
  )
  const isMeasured = foldedText !== undefined
  const foldedStyle = useAnimatedStyle(() => ({opacity: isMeasured ? 1 - unfolding.get() : 0}))
  const fullStyle = useAnimatedStyle(() => ({opacity: isMeasured ? unfolding.get() : 0}))

  function toggle() {
    onFold?.(!isUnfolded)
    setUnfolded(!isUnfolded)
  }

  function measure(lines: readonly TextLine[], maxWidth: number) {
    if (isMeasured) return
    const fits = lines.length <= numberOfLines
    setFoldedText(fits ? null : getCollapsedText(lines, maxWidth, numberOfLines, suffix))
  }

  const canUnfold = typeof foldedText === 'string'
  const takesTouches = isUnfolded && !letsDragsThrough
  return (
    <Animated.View pointerEvents="box-none" style={[styles.frame, containerStyle, frameStyle]}>
      <Animated.View
        aria-hidden={isUnfolded}
        onLayout={({nativeEvent}) => setFoldedHeight(nativeEvent.layout.height)}
        style={foldedStyle}
      >
        <Text
          role={canUnfold ? 'button' : undefined}
          numberOfLines={numberOfLines}
          onPress={canUnfold ? toggle : undefined}
          style={[styles.text, textStyle]}
        >
          {foldedText ?? text}
          {canUnfold && <Text style={moreTextStyle}>{suffix}</Text>}
        </Text>
      </Animated.View>
      {foldedText !== null && (
        <Animated.View
          pointerEvents={takesTouches ? 'auto' : 'none'}
          aria-hidden={!isUnfolded}
          onLayout={({nativeEvent}) => setFullHeight(nativeEvent.layout.height)}
          style={[styles.fullText, fullStyle]}
        >
          <TextOfLines
            role={isUnfolded ? 'button' : undefined}
            onPress={isUnfolded ? toggle : undefined}
            onLines={measure}
            style={[styles.text, textStyle]}
          >
            {text}
          </TextOfLines>
        </Animated.View>
      )}
    </Animated.View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  frame: {width: '100%', marginBottom: spacing.lg, overflow: 'hidden'},
  fullText: {position: 'absolute', top: 0, left: 0, right: 0},
  text: {...typography.regular, textAlign: 'center', color: colors.primary},
}))
