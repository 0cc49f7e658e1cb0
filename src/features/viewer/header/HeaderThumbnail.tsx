import {useTranslation} from 'react-i18next'
import Animated, {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {useContentTreatment} from '@/ui/elements'
import {AppImage} from '@/ui/images'
import {useElementDetails} from '../details/elementDetails'
import {mediaCacheKey} from '../paging/prefetchSources'

/** Reminds of the element that everything below it looks like, and leads back to it. */
export function HeaderThumbnail({elementId, onPress}: {elementId: string; onPress: () => void}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const element = useElementDetails(elementId)
  const isCovered = useContentTreatment(elementId, element ?? {}) !== 'Show'
  const opacity = useSharedValue(0)
  const fadeStyle = useAnimatedStyle(() => ({opacity: opacity.get()}))
  if (!element || element.text || isCovered) return null

  const page = element.mediaIndex ?? 0
  return (
    <CustomPressable haptics={false} accessibilityLabel={t('a11y.backToTop')} onPress={onPress}>
      <Animated.View style={[styles.frame, fadeStyle]}>
        <AppImage
          source={element.images[page]}
          cacheKey={mediaCacheKey(element, page)}
          contentFit="cover"
          transition={0}
          onLoad={() => opacity.set(withTiming(1, {duration: 225}))}
          style={styles.picture}
        />
      </Animated.View>
    </CustomPressable>
  )
}

const useStyles = createStyles(({colors}) => ({
  frame: {
    width: 32,
    height: 38,
    overflow: 'hidden',
    borderWidth: 1.5,
    borderColor: colors.background,
    borderRadius: 5,
  },
  picture: {width: '100%', height: '100%'},
}))
