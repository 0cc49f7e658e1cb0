import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Pressable, Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {useRemovalGuard} from '@/platform/touch-and-keys/useRemovalGuard'
import {ClockIcon, CloseIcon} from '@/ui/icons'
import {useGoingOn} from '@/ui/top-layer'

const COLLAPSED_COUNT = 5

type RecentSearchesProps = {
  searchTerms: readonly string[]
  onPress: (searchTerm: string) => void
  onForget: (searchTerm: string) => void
}

export function RecentSearches({searchTerms, onPress, onForget}: RecentSearchesProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const [isExpanded, setIsExpanded] = useState(false)
  const mayRemove = useRemovalGuard()
  const {refOf, goOnAfter} = useGoingOn()

  function forget(searchTerm: string) {
    if (!mayRemove()) return
    goOnAfter(searchTerm)
    onForget(searchTerm)
  }

  return (
    <View>
      {(isExpanded ? searchTerms : searchTerms.slice(0, COLLAPSED_COUNT)).map(searchTerm => (
        <View key={searchTerm} style={styles.row}>
          <Pressable
            role="button"
            accessibilityLabel={searchTerm}
            onPress={() => onPress(searchTerm)}
            style={styles.term}
          >
            <ClockIcon size={20} color={colors.tertiary} />
            <Text numberOfLines={1} style={styles.text}>
              {searchTerm}
            </Text>
          </Pressable>
          <Pressable
            ref={refOf(searchTerm)}
            role="button"
            accessibilityLabel={t('common.remove')}
            hitSlop={10}
            onPress={() => forget(searchTerm)}
          >
            <CloseIcon size={16} color={colors.tertiary} />
          </Pressable>
        </View>
      ))}
      {searchTerms.length > COLLAPSED_COUNT ? (
        <Pressable
          role="button"
          aria-expanded={isExpanded}
          onPress={() => setIsExpanded(!isExpanded)}
          style={styles.row}
        >
          <Text style={styles.more}>
            {t(isExpanded ? 'search.showLessHistory' : 'search.showMoreHistory')}
          </Text>
        </Pressable>
      ) : null}
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    gap: spacing.sm,
    paddingHorizontal: spacing.md,
  },
  term: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    gap: spacing.sm,
    minWidth: 0,
  },
  text: {...typography.large, flexShrink: 1, color: colors.primary},
  more: {...typography.regularPlus, color: colors.tertiary},
}))
