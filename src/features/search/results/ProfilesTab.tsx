import {View} from 'react-native'
import {useFollowWishes} from '@/data/repositories/useFollowWishes'
import {idOf, useWithoutBlocked} from '@/data/repositories/useWithoutBlocked'
import {createStyles, useTheme} from '@/platform/theme'
import {LogoSpinner} from '@/ui/buttons'
import {FeedErrorState} from '@/ui/feed'
import {AppFlashList} from '@/ui/lists'
import {ConnectionListItem} from '@/ui/people'
import {EmptyResults} from './EmptyResults'
import {useExploreSearchProfiles} from './useExploreSearch'

type ProfilesTabProps = {
  searchTerm: string
  bottomInset: number
  onProfilePress: (userId: string) => void
}

/** The service doesn't tell whom the user follows already, so what the app has learnt counts. */
export function ProfilesTab({searchTerm, bottomInset, onProfilePress}: ProfilesTabProps) {
  const styles = useStyles()
  const {spacing} = useTheme()
  const search = useExploreSearchProfiles(searchTerm)
  const users = useWithoutBlocked(search.users, idOf)
  const {withWish, toggle} = useFollowWishes()

  if (users.length === 0) {
    if (search.fetching) {
      return (
        <View style={styles.loading}>
          <LogoSpinner />
        </View>
      )
    }
    if (search.error) return <FeedErrorState onRetry={search.refresh} />
    return <EmptyResults titleKey="explore.searchProfilesEmptyTitle" />
  }
  return (
    <AppFlashList
      data={users}
      keyExtractor={({id}) => id}
      renderItem={({item: {avatar = null, ...user}}) => (
        <ConnectionListItem
          connection={withWish({...user, avatar})}
          onPress={onProfilePress}
          onToggleFollow={person => void toggle(person)}
        />
      )}
      onEndReached={search.fetchMore}
      keyboardDismissMode="on-drag"
      contentContainerStyle={{padding: spacing.md, paddingBottom: bottomInset}}
    />
  )
}

const useStyles = createStyles(() => ({
  loading: {flex: 1, alignItems: 'center', justifyContent: 'center'},
}))
