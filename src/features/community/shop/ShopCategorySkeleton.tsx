import {useWindowDimensions, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {Skeleton} from '@/ui/chrome'
import {getHeroLayout, HERO_CARD_HEIGHT} from './carousel/heroLayout'
import {SELLER_CARD_RADIUS} from './carousel/sellerCards'

export function ShopCategorySkeleton({topInset}: {topInset: number}) {
  const styles = useStyles()
  const {cardWidth} = getHeroLayout(useWindowDimensions().width)
  return (
    <View style={[styles.page, {paddingTop: topInset}]}>
      <View style={styles.card}>
        <Skeleton width={cardWidth} height={HERO_CARD_HEIGHT} borderRadius={SELLER_CARD_RADIUS} />
      </View>
    </View>
  )
}

const useStyles = createStyles(({spacing}) => ({
  page: {flex: 1, pointerEvents: 'none'},
  card: {alignItems: 'center', marginTop: spacing.xl, marginBottom: 36},
}))
