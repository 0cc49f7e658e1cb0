import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import type {ImageSource} from '@/data/repositories/records/images'
import {DEFAULT_PROFILE_SEARCH_FILTERS} from '@/data/repositories/records/users'
import type {ElementViewerSource} from '@/platform/pages/routeParams'
import {SearchOverlay} from '@/ui/scoped-search'
import {ProfileSearchFilterButton} from './ProfileSearchFilterButton'
import {ProfileSearchFilterSheet} from './ProfileSearchFilterSheet'
import {ProfileSearchHeader} from './ProfileSearchHeader'
import {ProfileSearchResults} from './ProfileSearchResults'
import {isDefaultProfileSearchFilters} from './searchFilters'

type ProfileSearchOverlayProps = {
  ownerId: string
  /** Empty until the profile has loaded. */
  username: string
  avatar: ImageSource | null
  onClose: () => void
  onCollectionPress: (collection: ClusterSummary) => void
  elementViewerSource?: ElementViewerSource
}

/** Covers a profile with a search through it. */
export function ProfileSearchOverlay({
  ownerId,
  username,
  avatar,
  onClose,
  onCollectionPress,
  elementViewerSource,
}: ProfileSearchOverlayProps) {
  const [query, setQuery] = useState('')
  const [term, setTerm] = useState('')
  const [isEditing, setEditing] = useState(true)
  const [filters, setFilters] = useState(DEFAULT_PROFILE_SEARCH_FILTERS)
  const [isFiltering, setFiltering] = useState(false)

  function changeQuery(text: string) {
    setQuery(text)
    if (!text.trim()) setTerm('')
  }

  function submit() {
    if (!query.trim()) return false
    setTerm(query.trim())
    setEditing(false)
    return true
  }

  return (
    <View style={styles.layer}>
      <ProfileSearchHeader
        username={username}
        avatar={avatar}
        avatarSeed={ownerId}
        query={query}
        onQueryChange={changeQuery}
        onSubmit={submit}
        hasResults={term !== '' && !isEditing}
        onFocus={() => setEditing(true)}
        onClose={onClose}
        filterButton={
          <ProfileSearchFilterButton
            active={!isDefaultProfileSearchFilters(filters)}
            onPress={() => setFiltering(true)}
          />
        }
      />
      <SearchOverlay visible>
        <ProfileSearchResults
          userId={ownerId}
          username={username}
          searchTerm={term}
          filters={filters}
          onCollectionPress={onCollectionPress}
          viewerSource={elementViewerSource}
        />
      </SearchOverlay>
      <ProfileSearchFilterSheet
        visible={isFiltering}
        filters={filters}
        onApply={setFilters}
        onClose={() => setFiltering(false)}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {...StyleSheet.absoluteFill, zIndex: 40},
})
