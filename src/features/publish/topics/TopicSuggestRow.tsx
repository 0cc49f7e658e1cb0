import {useCallback, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {ActivityIndicator, Pressable, ScrollView, Text, View} from 'react-native'
import {gql} from '@/data/client/requests'
import {SuggestedTopicsDocument} from '@/data/operations/publishing'
import {useAnswer} from '@/platform/connection/useAnswer'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {CloseIcon} from '@/ui/icons'
import {topicsIn} from './topicWords'

type TopicSuggestRowProps = {title: string; body: string; onPick: (name: string) => void}

/** Topics that would suit the post, without those that it has. */
export function TopicSuggestRow({title, body, onPick}: TopicSuggestRowProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const suggestions = useSuggestedTopics({title, body})
  const [isClosed, setClosed] = useState(false)

  if (!suggestions) {
    return (
      <View style={styles.row}>
        <ActivityIndicator size="small" color={colors.tertiary} />
        <Text style={styles.loading}>{t('publish.topic.loading')}</Text>
      </View>
    )
  }
  const usedTopics = topicsIn(body)
  const unused = suggestions.filter(({name}) => !usedTopics.includes(name))
  if (isClosed || unused.length === 0) return null
  return (
    <View style={styles.row}>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="always"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.pills}
      >
        {unused.map(({name}) => (
          <CustomPressable
            key={name}
            focusable={false}
            onPress={() => onPick(name)}
            style={styles.pill}
          >
            <Text numberOfLines={1} style={styles.name}>
              #{name}
            </Text>
          </CustomPressable>
        ))}
      </ScrollView>
      <Pressable
        role="button"
        accessibilityLabel={t('a11y.close')}
        hitSlop={8}
        onPress={() => setClosed(true)}
        style={styles.close}
      >
        <CloseIcon size={14} color={colors.tertiary} />
      </Pressable>
    </View>
  )
}

/** For the texts as they stood at first. */
function useSuggestedTopics({title, body}: {title: string; body: string}) {
  const [texts] = useState({title: title || null, body: body || null})
  const {answer, hasFailed} = useAnswer(
    useCallback(() => gql(SuggestedTopicsDocument, texts), [texts]),
  )
  return hasFailed ? [] : answer?.suggestedTopics
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  row: {minHeight: 38, flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
  loading: {...typography.caption, color: colors.tertiary},
  pills: {alignItems: 'center', gap: spacing.xs},
  pill: {
    minHeight: 28,
    maxWidth: 180,
    justifyContent: 'center',
    paddingHorizontal: spacing.sm,
    borderRadius: borderRadius.full,
    backgroundColor: colors.elevated,
  },
  name: {...typography.caption, color: colors.primary},
  close: {width: 28, height: 28, alignItems: 'center', justifyContent: 'center'},
}))
