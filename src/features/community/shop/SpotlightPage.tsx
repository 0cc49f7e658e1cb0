import {useEffect, useState} from 'react'
import {ScrollView} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {type HeroSeller, SPOTLIGHT_PAGE_KEY} from '@/data/repositories/records/shop'
import {repositories} from '@/data/repositories/repositories'
import {Routes} from '@/platform/routes'
import {createStyles} from '@/platform/theme'
import {useOpenPage} from '@/platform/useOpenPage'
import {HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import {FeaturedSellerCarousel} from './carousel/FeaturedSellerCarousel'

/** Placeholder: only the sellers, without their posts below. */
export function SpotlightPage() {
  const styles = useStyles()
  const {top} = useSafeAreaInsets()
  const openPage = useOpenPage()
  const [sellers, setSellers] = useState<readonly HeroSeller[]>([])

  useEffect(() => {
    repositories.shop.getPageContent(SPOTLIGHT_PAGE_KEY).then(
      ({heroSellers}) => setSellers(heroSellers),
      () => {},
    )
  }, [])

  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={{paddingTop: top + HEADER_CONTENT_HEIGHT}}
    >
      {sellers.length > 0 ? (
        <FeaturedSellerCarousel
          sellers={sellers}
          pageKey={SPOTLIGHT_PAGE_KEY}
          onSellerPress={({id, cover, name}, key, rect) =>
            openPage(Routes.PROFILE, {
              screen: Routes.VERIFIED_PROFILE,
              params: {userId: id, zoom: {key, rect, cover, name}},
            })
          }
        />
      ) : null}
    </ScrollView>
  )
}

const useStyles = createStyles(({colors}) => ({
  page: {flex: 1, backgroundColor: colors.background},
}))
