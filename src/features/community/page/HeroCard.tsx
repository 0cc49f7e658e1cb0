import type {ReactNode} from 'react'
import {useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles} from '@/platform/theme'
import {
  CoverShades,
  CoverVeil,
  getHeroHeight,
  HERO_BORDER_RADIUS,
  HERO_CARD_INSET,
} from '@/ui/cover'
import {HEADER_CONTENT_HEIGHT} from '@/ui/layout'

type HeroCardProps = {
  cover?: ReactNode
  children?: ReactNode
  onHeight?: (height: number) => void
}

/** Holds the place of a community's hero. */
export function CommunityHeroSkeleton() {
  return <HeroCard />
}

/** A rounded picture under two shades. */
export function HeroCard({cover, children, onHeight}: HeroCardProps) {
  const styles = useStyles()
  const {height} = useWindowDimensions()
  const {top} = useSafeAreaInsets()
  return (
    <View
      onLayout={event => onHeight?.(event.nativeEvent.layout.height)}
      style={[
        styles.card,
        // Grows with its texts, but never beneath the buttons over it.
        {minHeight: getHeroHeight(height), paddingTop: top + HEADER_CONTENT_HEIGHT},
      ]}
    >
      <CoverVeil />
      {cover}
      <CoverShades />
      <View style={styles.content}>{children}</View>
    </View>
  )
}

const useStyles = createStyles(({colors, spacing}) => ({
  card: {
    justifyContent: 'flex-end',
    marginTop: HERO_CARD_INSET,
    marginHorizontal: HERO_CARD_INSET,
    borderRadius: HERO_BORDER_RADIUS,
    overflow: 'hidden',
    backgroundColor: colors.elevated,
  },
  content: {gap: spacing.md, margin: 20, marginTop: 0},
}))
