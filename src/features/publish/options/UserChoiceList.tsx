import {useTranslation} from 'react-i18next'
import {FlatList, StyleSheet} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {LogoSpinner} from '@/ui/buttons'
import {EmptyText, LoadErrorState} from '@/ui/chrome'
import {type Person, PersonRow, usePeople} from '@/ui/people'
import type {PickedUser} from './postOptionsValue'

type UserChoiceListProps = {
  search: string
  /** Null if the first tap chooses, so that nobody is ticked. */
  pickedIds: readonly string[] | null
  /** Before any search, also if the user doesn't follow them. */
  alwaysListed: readonly PickedUser[]
  onPick: (user: PickedUser) => void
}

/** Everybody but the user. */
export function UserChoiceList({search, pickedIds, alwaysListed, onPick}: UserChoiceListProps) {
  const {t} = useTranslation()
  const {bottom} = useSafeAreaInsets()
  const myId = useCurrentUser()?.id
  const {people, isLoading, hasFailed, retry} = usePeople(search)
  const others = people.filter(({id}) => id !== myId)
  const strangers = alwaysListed.filter(({id}) => others.every(other => other.id !== id))
  const listed = search.trim() ? others : [...strangers.map(withoutFace), ...others]

  if (others.length === 0) {
    if (isLoading) return <LogoSpinner size={32} style={styles.spinner} />
    if (hasFailed) return <LoadErrorState onRetry={retry} />
  }
  if (listed.length === 0) {
    const text = search.trim() ? 'publish.compose.noUsers' : 'publish.compose.noFollowing'
    return <EmptyText text={t(text)} style={styles.empty} />
  }
  return (
    <FlatList
      data={listed}
      keyExtractor={({id}) => id}
      renderItem={({item}) => (
        <PersonRow
          person={item}
          isSelected={pickedIds?.includes(item.id)}
          tickSize={22}
          onPress={() => onPick({id: item.id, username: item.username, name: item.name})}
        />
      )}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{paddingBottom: pickedIds ? 0 : bottom}}
    />
  )
}

const withoutFace = (user: PickedUser): Person => ({...user, avatar: null})

const styles = StyleSheet.create({
  spinner: {flex: 1, alignSelf: 'center'},
  empty: {flex: 1},
})
