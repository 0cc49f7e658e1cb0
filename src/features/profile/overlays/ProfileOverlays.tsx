import {useState} from 'react'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import type {ProfileDetails} from '@/data/repositories/records/users'
import {ShareClusterSheet} from '@/features/clusters'
import {PROFILE_URL_BASE} from '@/platform/outside/webLinks'
import type {ElementViewerSource} from '@/platform/pages/routeParams'
import {useBackInstead} from '@/platform/pages/useBackInstead'
import {ProfileSearchOverlay} from '../search/ProfileSearchOverlay'
import {OtherProfileMenu} from './OtherProfileMenu'
import {OwnProfileSheets} from './OwnProfileSheets'
import type {ProfileOverlay} from './profileOverlay'

type ProfileOverlaysProps = {
  /** Null until it has loaded. */
  profile: ProfileDetails | null
  ownerId: string | undefined
  isMyProfile: boolean
  elements: readonly ElementTileItem[]
  collections: readonly ClusterSummary[]
  open: ProfileOverlay | null
  onOpen: (overlay: ProfileOverlay | null) => void
  viewerSource?: ElementViewerSource
  onCollectionPress: (collection: ClusterSummary) => void
  onBlock: () => void
  /** Something new is on the profile. */
  onCollectionChanged: () => void
}

/** Everything that a profile opens over itself. */
export function ProfileOverlays({
  profile,
  ownerId = '',
  isMyProfile,
  elements,
  collections,
  open,
  onOpen,
  viewerSource,
  onCollectionPress,
  onBlock,
  onCollectionChanged,
}: ProfileOverlaysProps) {
  const {username = '', avatar = null} = profile ?? {}
  const link = `${PROFILE_URL_BASE}${username}`
  const [wasOpened, setOpened] = useState(false)
  if (open && !wasOpened) setOpened(true)
  const close = () => onOpen(null)
  useBackInstead(open === 'search', close)
  // Most visitors open nothing. What was opened stays, as it has yet to leave and to act.
  if (!wasOpened) return null

  return (
    <>
      {open === 'search' ? (
        <ProfileSearchOverlay
          ownerId={ownerId}
          username={username}
          avatar={avatar}
          onClose={close}
          onCollectionPress={onCollectionPress}
          elementViewerSource={viewerSource}
        />
      ) : null}
      <ShareClusterSheet
        visible={open === 'share'}
        onClose={close}
        link={link}
        elements={elements}
        clusterName=""
        ownerUsername={username}
        ownerAvatar={avatar}
      />
      {isMyProfile ? (
        <OwnProfileSheets
          open={open}
          onOpen={onOpen}
          isFirstCollection={collections.length === 0}
          onCollectionChanged={onCollectionChanged}
        />
      ) : (
        <OtherProfileMenu
          userId={ownerId}
          profile={profile}
          link={link}
          visible={open === 'menu'}
          onClose={close}
          onShare={() => onOpen('share')}
          onBlock={onBlock}
        />
      )}
    </>
  )
}
