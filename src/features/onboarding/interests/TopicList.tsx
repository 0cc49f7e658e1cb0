import type {ReactElement} from 'react'
import {Text, View} from 'react-native'
import type {OnboardingTopicCategory} from '@/data/repositories/records/auth'
import {createStyles} from '@/platform/theme'
import {AppFlashList} from '@/ui/lists'
import {InterestTag} from './InterestTag'
import {REQUIRED_TOPICS} from './selection'

type TopicListProps = {
  heading: ReactElement | null
  categories: OnboardingTopicCategory[]
  selection: readonly string[]
  onToggle: (topicId: string) => void
}

export function TopicList({heading, categories, selection, onToggle}: TopicListProps) {
  const styles = useStyles()
  const isFull = selection.length >= REQUIRED_TOPICS

  return (
    <AppFlashList
      data={categories}
      extraData={selection}
      keyExtractor={category => category.id}
      ListHeaderComponent={heading}
      ItemSeparatorComponent={Gap}
      contentContainerStyle={styles.list}
      renderItem={({item: {name, clusters}}) => (
        <View style={styles.section}>
          <Text style={styles.category}>{name}</Text>
          <View style={styles.tags}>
            {clusters.map(topic => {
              const isSelected = selection.includes(topic.id)
              return (
                <InterestTag
                  key={topic.id}
                  label={topic.name}
                  isSelected={isSelected}
                  disabled={isFull && !isSelected}
                  onPress={() => onToggle(topic.id)}
                />
              )
            })}
          </View>
        </View>
      )}
    />
  )
}

function Gap() {
  return <View style={useStyles().gap} />
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  list: {paddingHorizontal: spacing.lg, paddingVertical: spacing.md},
  section: {gap: spacing.sm},
  category: {...typography.largePlus, color: colors.tertiary},
  tags: {flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs},
  gap: {height: spacing.xl},
}))
