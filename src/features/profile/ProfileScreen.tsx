import {type RouteProp, useNavigation} from '@react-navigation/native'
import {useDeferredValue, useMemo} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {RouteParams} from '@/platform/routeParams'
import {createStyles, useTheme} from '@/platform/theme'
import {HeaderControl} from '@/ui/chrome'
import {ChevronLeftIcon} from '@/ui/icons'
import {HEADER_CONTENT_HEIGHT, HEADER_ICON_SIZE} from '@/ui/layout'
import {useProfileHeader} from './header/useProfileHeader'
import {CoverHeroProfile} from './hero/CoverHeroProfile'
import {type ProfileContent, ProfilePages} from './ProfilePages'
import {useProfileOutline} from './useProfileOutline'

type ProfileScreenProps = {route: RouteProp<RouteParams, 'ProfileRoot' | 'VerifiedProfile'>}

export function ProfileScreen({route: {params}}: ProfileScreenProps) {
  const userId = params?.userId
  const zoom = params && 'zoom' in params ? params.zoom : undefined
  // News waits for a free moment, and so takes no frame from a card in the air.
  const {profile, content} = useDeferredValue(useProfileOutline(userId))
  const hero = useMemo(
    () => profile ?? {id: userId ?? '', name: zoom?.name ?? '', avatar: null},
    [profile, userId, zoom],
  )

  if (!zoom) return <PlainProfile name={hero.name} content={content} />
  return <CoverHeroProfile zoom={zoom} hero={hero} content={content} rows={null} bar={BACK} />
}

function BackButton() {
  const {t} = useTranslation()
  const {colorPalette} = useTheme()
  const navigation = useNavigation()
  return (
    <HeaderControl label={t('common.back')} onPress={() => navigation.goBack()}>
      <ChevronLeftIcon size={HEADER_ICON_SIZE} color={colorPalette.white} />
    </HeaderControl>
  )
}

// The hero is drawn anew with every new bar.
const BACK = <BackButton />

/** Placeholder: without avatar, texts and buttons. */
function PlainProfile({name, content}: {name: string; content: ProfileContent}) {
  const styles = useStyles()
  const barHeight = useSafeAreaInsets().top + HEADER_CONTENT_HEIGHT
  const header = useProfileHeader({top: barHeight, barHeight})

  return (
    <View style={styles.page}>
      <ProfilePages
        {...content}
        header={header}
        info={
          <View style={styles.info}>
            <Text role="heading" style={styles.name}>
              {name}
            </Text>
          </View>
        }
      />
      <View style={[styles.bar, {height: barHeight}]} />
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  page: {flex: 1, backgroundColor: colors.background},
  info: {
    height: 260,
    padding: spacing.md,
    backgroundColor: colors.background,
    pointerEvents: 'none',
  },
  name: {...typography.headingLarge, color: colors.primary},
  bar: {position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: colors.background},
}))
