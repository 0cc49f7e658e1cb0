import type {ReactNode} from 'react'
import {useTranslation} from 'react-i18next'
import {ActivityIndicator, ScrollView, StyleSheet, Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {useLargeText} from '@/ui/layout'
import {useTopicSearch} from './useTopicSearch'

type TopicPickerProps = {
  /** What has been typed behind the "#". */
  query: string
  title: string
  body: string
  onPick: (name: string) => void
}

/** Offers topics while one is being typed. */
export function TopicPicker({query, title, body, onPick}: TopicPickerProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const result = useTopicSearch(query, {title, body})

  if (!result) {
    return (
      <View style={[styles.panel, styles.middle]}>
        <ActivityIndicator size="small" color={colors.tertiary} />
        <Text style={styles.quiet}>{t('publish.topic.loading')}</Text>
      </View>
    )
  }
  const {topics, allowCreate, keyword} = result
  if (topics.length === 0 && !allowCreate) {
    return (
      <View style={[styles.panel, styles.middle]}>
        <Text style={styles.quiet}>{t('publish.topic.empty')}</Text>
      </View>
    )
  }
  return (
    <ScrollView keyboardShouldPersistTaps="always" style={styles.panel}>
      {allowCreate && keyword !== '' && (
        <TopicRow
          text={t('publish.topic.create', {name: keyword})}
          onPress={() => onPick(keyword)}
        />
      )}
      {topics.map(({name, hot, postCount}) => (
        <TopicRow key={name} text={name} onPress={() => onPick(name)}>
          {hot && <Text style={styles.hot}>{t('publish.topic.hot')}</Text>}
          <Text style={styles.quiet}>{t('publish.topic.posts', {count: postCount})}</Text>
        </TopicRow>
      ))}
    </ScrollView>
  )
}

type TopicRowProps = {text: string; onPress: () => void; children?: ReactNode}

function TopicRow({text, onPress, children}: TopicRowProps) {
  const styles = useStyles()
  const isLarge = useLargeText()
  return (
    // The field keeps the focus, and with it the keyboard.
    <CustomPressable
      focusable={false}
      targetScale={0.98}
      onPress={onPress}
      style={[styles.row, isLarge && styles.wrapped]}
    >
      <Text style={styles.mark}>#</Text>
      <Text numberOfLines={1} style={[styles.name, isLarge && styles.wholeLine]}>
        {text}
      </Text>
      {children}
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  panel: {
    height: 190,
    flexGrow: 0,
    flexShrink: 1,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
  },
  middle: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.xs},
  quiet: {...typography.caption, color: colors.tertiary},
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.md,
  },
  wrapped: {flexWrap: 'wrap'},
  wholeLine: {minWidth: '80%'},
  mark: {...typography.largePlus, color: colors.tertiary},
  name: {...typography.regularPlus, flex: 1, color: colors.primary},
  hot: {
    ...typography.caption,
    paddingVertical: 2,
    paddingHorizontal: 6,
    overflow: 'hidden',
    borderRadius: borderRadius.xxs,
    color: colors.alert,
    backgroundColor: colors.elevated,
  },
}))
