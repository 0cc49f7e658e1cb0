import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {IntroCaptionRun, IntroSlide} from '@/data/repositories/records/intro'
import {useIntroContent} from '@/data/repositories/repositories'
import {createStyles} from '@/platform/theme'
import {AppImage} from '@/ui/images'

const PICTURE_HEIGHT = 314

/** A picture, and who made what is on it. */
export function SlideCarousel() {
  const [slide] = useIntroContent().slides
  return slide ? <SlideItem slide={slide} /> : null
}

function SlideItem({slide}: {slide: IntroSlide}) {
  const styles = useStyles()

  return (
    <View style={styles.slide}>
      <AppImage
        source={slide.image}
        contentFit="cover"
        style={[styles.picture, {aspectRatio: slide.aspectRatio}]}
      />
      <View style={styles.caption}>
        {slide.caption.map(run => (
          <TextSegment key={run.textKey} run={run} />
        ))}
      </View>
    </View>
  )
}

function TextSegment({run}: {run: IntroCaptionRun}) {
  const {t} = useTranslation()
  const styles = useStyles()

  return (
    <View style={[styles.run, run.pill && styles.pill]}>
      <Text maxFontSizeMultiplier={1.5} style={[styles.text, run.pill && styles.pillText]}>
        {t(run.textKey)}
      </Text>
    </View>
  )
}

// The page behind is dark in both themes.
const useStyles = createStyles(({borderRadius, colorPalette, spacing, typography}) => ({
  slide: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.md},
  // Gives way to a longer caption.
  picture: {height: PICTURE_HEIGHT, flexShrink: 1},
  caption: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    paddingHorizontal: spacing.lg,
  },
  run: {margin: 2},
  pill: {
    overflow: 'hidden',
    paddingHorizontal: 6,
    borderRadius: borderRadius.xs,
    backgroundColor: colorPalette.white10,
  },
  text: {...typography.regular, lineHeight: 26, color: colorPalette.white80},
  pillText: {color: colorPalette.white85},
}))
