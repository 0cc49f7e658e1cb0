import {type RouteProp, useNavigation} from '@react-navigation/native'
import {useMemo, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {outOfReach} from '@/platform/accessibility'
import {navigate} from '@/platform/pages/navigation'
import type {ElementViewerSource, ProfileHeroZoom, RouteParams} from '@/platform/pages/routeParams'
import {Routes} from '@/platform/pages/routes'
import {usePutOff} from '@/platform/usePutOff'
import {useSteadyCallbacks} from '@/platform/useSteadyCallback'
import {useOpenCollection} from '@/ui/opening'
import {useSearchButton} from '@/ui/scoped-search'
import {useProfileHeading} from './header/useProfileHeading'
import {CoverHeroProfile} from './hero/CoverHeroProfile'
import {useHeroCover} from './hero/useHeroCover'
import {useNewsOfOwnWorks} from './lists/useNewsOfOwnWorks'
import {useProfileLists} from './lists/useProfileLists'
import {OrganizeWorks} from './organize/OrganizeWorks'
import type {ProfileOverlay} from './overlays/profileOverlay'
import {ProfileOverlays} from './overlays/ProfileOverlays'
import {PlainProfile} from './PlainProfile'
import {ProfileFailure} from './ProfileFailure'
import type {ProfileBar} from './top-bar/profileBar'
import {useProfile} from './useProfile'
import {useProfileContent} from './useProfileContent'

type ProfileScreenProps = {route: RouteProp<RouteParams, 'ProfileRoot' | 'VerifiedProfile'>}

export function ProfileScreen({route: {params}}: ProfileScreenProps) {
  const userId = params?.userId
  const zoom = params && 'zoom' in params ? params.zoom : undefined
  // Another user is another page, with lists and places of its own.
  return <ProfilePage key={userId} userId={userId} zoom={zoom} />
}

function ProfilePage({userId, zoom}: {userId?: string; zoom?: ProfileHeroZoom}) {
  const viewerId = useCurrentUser()?.id
  const [overlay, setOverlay] = useState<ProfileOverlay | null>(null)

  const {profile, isMyProfile, notFound, error, refetch} = useProfile({
    userId,
    withFollowerPreview: true,
  })
  const ownerId = isMyProfile ? viewerId : userId
  const lists = useProfileLists({ownerId, refetch})
  const {heading, isLocked, block} = useProfileHeading({
    profile,
    isMyProfile,
    onAddPress: () => setOverlay('create'),
  })
  const hasFailed = !profile && Boolean(notFound || error) && !lists.isRefreshing
  // Some can be opened before it is known whether there is a profile, and who is blocked.
  if (overlay && (hasFailed || (isLocked && overlay === 'search'))) setOverlay(null)

  const viewerSource = isMyProfile ? OWN_WORKS : undefined
  const openCollection = useOpenCollection()
  const openCollectionHere = (collection: ClusterSummary) =>
    openCollection(collection, {isOwn: isMyProfile})
  const {content, elements, organizing} = useProfileContent({
    profile,
    ownerId,
    isMyProfile,
    lists,
    isLocked,
    viewerSource,
    onOpenCollection: openCollectionHere,
    onOpenOverlay: setOverlay,
  })
  // The works begin anew, which would take away what the user is arranging.
  useNewsOfOwnWorks(
    isMyProfile,
    usePutOff(() => void lists.refreshAll(), organizing.selection.active),
  )

  const navigation = useNavigation()
  const hasWayBack = !isMyProfile || (userId !== undefined && navigation.canGoBack())
  const presses = useSteadyCallbacks({
    onBackPress: () => navigation.goBack(),
    onSharePress: () => profile && setOverlay('share'),
    onSearchPress: () => setOverlay('search'),
    onMenuPress: () => (isMyProfile ? navigate(Routes.SETTINGS) : setOverlay('menu')),
  })
  const searchButton = useSearchButton(overlay === 'search')
  const bar = useMemo<ProfileBar>(
    () => ({profile, isMyProfile, hasWayBack, isLocked, searchButton, ...presses}),
    [profile, isMyProfile, hasWayBack, isLocked, searchButton, presses],
  )
  const cover = useHeroCover({zoom, ownerId, elements})

  if (hasFailed) {
    return (
      <ProfileFailure
        notFound={notFound}
        onRetry={content.onRefresh}
        onBackPress={hasWayBack ? presses.onBackPress : undefined}
      />
    )
  }

  const layout = {heading, content, bar}
  return (
    <View style={styles.filling}>
      <View {...outOfReach(overlay === 'search')} style={styles.filling}>
        {zoom ? (
          <CoverHeroProfile {...layout} ownerId={ownerId ?? ''} zoom={zoom} cover={cover} />
        ) : (
          <PlainProfile {...layout} />
        )}
      </View>
      {isMyProfile ? (
        <OrganizeWorks
          selection={organizing.selection}
          onExit={organizing.end}
          onGone={organizing.untick}
          onMoved={lists.clusters.showNews}
        />
      ) : null}
      <ProfileOverlays
        profile={profile}
        ownerId={ownerId}
        isMyProfile={isMyProfile}
        elements={elements}
        collections={content.collections.collections}
        open={overlay}
        onOpen={setOverlay}
        viewerSource={viewerSource}
        onCollectionPress={openCollectionHere}
        onBlock={block}
        onCollectionChanged={lists.revalidate}
      />
    </View>
  )
}

const OWN_WORKS: ElementViewerSource = {kind: 'profile'}

const styles = StyleSheet.create({filling: {flex: 1}})
