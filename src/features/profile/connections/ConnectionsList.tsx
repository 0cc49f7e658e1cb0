import {useEffect, useEffectEvent} from 'react'
import {useTranslation} from 'react-i18next'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {UserConnection} from '@/data/repositories/records/users'
import {idOf, useWithoutBlocked} from '@/data/repositories/useWithoutBlocked'
import {Routes} from '@/platform/pages/routes'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {useTheme} from '@/platform/theme'
import {useToastStore} from '@/ui/feedback'
import {getBarReservedSpace} from '@/ui/layout'
import {AppFlashList} from '@/ui/lists'
import {ConnectionListItem} from '@/ui/people'
import type {ConnectionList} from '../lists/useUserFollows'
import {SearchablePage} from './SearchablePage'

type ConnectionsListProps = {
  list: ConnectionList
  /** Also while the other list of people is searched. */
  isLoading: boolean
  emptyText: string
  query: string
  onQueryChange: (query: string) => void
  /** With what the viewer has changed here. */
  withWish: (person: UserConnection) => UserConnection
  onToggleFollow: (person: UserConnection) => void
}

/** A page of people, with a search above them. */
export function ConnectionsList({list, withWish, onToggleFollow, ...page}: ConnectionsListProps) {
  const {t} = useTranslation()
  const {spacing} = useTheme()
  const {bottom} = useSafeAreaInsets()
  const openPage = useOpenPage()
  const {error} = list
  const connections = useWithoutBlocked(list.connections, idOf)
  const isEmpty = connections.length === 0

  // An empty list tells of its failure by itself.
  const tellOfFailure = useEffectEvent(() => {
    if (!isEmpty) useToastStore.getState().showError({text: t('errors.pleaseTryAgain')})
  })
  useEffect(() => {
    if (error) tellOfFailure()
  }, [error])

  return (
    <SearchablePage {...page} list={list} isEmpty={isEmpty}>
      <AppFlashList
        data={connections}
        keyExtractor={({id}) => id}
        renderItem={({item}) => (
          <ConnectionListItem
            connection={withWish(item)}
            onPress={userId => openPage(Routes.PROFILE, {userId})}
            onToggleFollow={onToggleFollow}
          />
        )}
        onEndReached={list.fetchMore}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={{
          paddingHorizontal: spacing.md,
          paddingBottom: getBarReservedSpace(bottom) + spacing.xl,
        }}
      />
    </SearchablePage>
  )
}
