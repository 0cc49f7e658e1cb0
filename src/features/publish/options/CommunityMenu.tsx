import {StackActions} from '@react-navigation/native'
import {useTranslation} from 'react-i18next'
import type {PinnedCommunity} from '@/data/repositories/pinned-communities/catalog'
import {usePinnedCommunities} from '@/data/repositories/pinned-communities/pinnedCommunities'
import {useSyncedCommunities} from '@/data/repositories/pinned-communities/useSyncedCommunities'
import {navigationRef} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {openCommunityPicker} from '@/ui/opening'
import {SheetMenuModal} from '@/ui/sheets'
import type {PostOptionsValue} from './postOptionsValue'

type CommunityMenuProps = Pick<PostOptionsValue, 'community'> & {
  visible: boolean
  onChange: (changes: Partial<PostOptionsValue>) => void
  onBeforeNavigate?: () => unknown
  onClose: () => void
}

/** Offers the communities that the user has joined, or leads to where some are found. */
export function CommunityMenu({
  visible,
  community: current,
  onChange,
  onBeforeNavigate,
  onClose,
}: CommunityMenuProps) {
  const {t} = useTranslation()
  const {mine, ready} = usePinnedCommunities()
  useSyncedCommunities(visible)

  function choose(changes: Partial<PostOptionsValue>) {
    onChange(changes)
    onClose()
  }

  function discover() {
    onClose()
    if (onBeforeNavigate?.() === false || !navigationRef.isReady()) return
    navigationRef.dispatch(StackActions.popTo(Routes.MAIN_TABS, {screen: 'Community'}))
    // The tab would close the picker while it is not in view.
    openCommunityPicker()
  }

  const none = {
    key: 'none',
    label: t('publish.compose.communityNone'),
    isChosen: current === null,
    onPress: () => choose({community: null}),
  }
  const joined = mine.map(({id, name, avatarUrl}: PinnedCommunity) => ({
    key: id,
    label: name,
    isChosen: id === current?.id,
    // Whatever goes to a community is public.
    onPress: () => choose({community: {id, name, avatarUrl}, visibility: 'PUBLIC', audience: []}),
  }))
  const discovery = {
    key: 'discover',
    label: t('publish.compose.communityDiscover'),
    onPress: discover,
  }
  const hasNone = ready && mine.length === 0
  return (
    <SheetMenuModal
      visible={visible}
      onClose={onClose}
      label={t('publish.compose.community')}
      groups={[[none, ...joined, ...(hasNone ? [discovery] : [])]]}
    />
  )
}
