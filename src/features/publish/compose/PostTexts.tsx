import type {ReactNode} from 'react'
import {useTranslation} from 'react-i18next'
import {StyleSheet, Text, View} from 'react-native'
import {codePointCount} from '@/platform/codePoints'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {FittingInput, MultilineInput} from '@/ui/inputs'
import {POST_BODY_MAX, POST_TITLE_MAX} from '../draft/publishDraft'
import {usePublishStore} from '../draft/publishStore'
import {TopicSuggestRow} from '../topics/TopicSuggestRow'
import type {useBodyField} from './useBodyField'
import {useLimitedField} from './useLimitedField'

/** From here on, the text tells how long it is. */
const LONG_BODY = POST_BODY_MAX - 100

type PostTextsProps = Pick<
  ReturnType<typeof useBodyField>,
  'body' | 'field' | 'insert' | 'pickTopic'
> & {onMention: () => void}

export function PostTexts({body, field, insert, pickTopic, onMention}: PostTextsProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const title = usePublishStore(({draft}) => draft.title)
  const bodyLength = codePointCount(field.value)

  return (
    <>
      <TitleField title={title} onSubmit={() => field.ref.current?.focus()} />
      <View style={styles.divider} />
      <MultilineInput
        {...field}
        placeholder={t('publish.compose.bodyPlaceholder')}
        accessibilityLabel={t('publish.compose.bodyPlaceholder')}
        style={styles.body}
      />
      {bodyLength > LONG_BODY && (
        <Text style={styles.count}>{`${bodyLength}/${POST_BODY_MAX}`}</Text>
      )}
      <TopicSuggestRow title={title} body={body} onPick={pickTopic} />
      <View style={styles.chips}>
        <Chip mark="#" onPress={() => insert('#')}>
          {t('publish.compose.topic')}
        </Chip>
        <Chip mark="@" onPress={onMention}>
          {t('publish.compose.mention')}
        </Chip>
      </View>
    </>
  )
}

function TitleField({title, onSubmit}: {title: string; onSubmit: () => void}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {field, isFocused} = useLimitedField(title, POST_TITLE_MAX, text =>
    usePublishStore.getState().update({title: text}),
  )

  return (
    <View style={styles.titleRow}>
      <FittingInput
        {...field}
        placeholder={t('publish.compose.titlePlaceholder')}
        accessibilityLabel={t('publish.compose.titlePlaceholder')}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={onSubmit}
        style={styles.title}
      />
      {isFocused && (
        // Below zero, it tells how many of the letters in the field will not be sent.
        <Text style={styles.count}>{POST_TITLE_MAX - codePointCount(field.value)}</Text>
      )}
    </View>
  )
}

type ChipProps = {mark: string; onPress: () => void; children: ReactNode}

function Chip({mark, onPress, children}: ChipProps) {
  const styles = useStyles()
  return (
    <CustomPressable focusable={false} onPress={onPress} style={styles.chip}>
      <Text style={styles.chipText}>
        {mark} {children}
      </Text>
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  titleRow: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
  title: {
    ...typography.headingMedium,
    flex: 1,
    minWidth: 0,
    minHeight: 40,
    paddingVertical: spacing.xxs,
    paddingHorizontal: 0,
    color: colors.primary,
  },
  divider: {height: StyleSheet.hairlineWidth, backgroundColor: colors.surfaceBorder},
  body: {
    ...typography.large,
    lineHeight: 22,
    minHeight: 132,
    padding: 0,
    textAlignVertical: 'top',
    color: colors.primary,
  },
  count: {...typography.caption, textAlign: 'right', color: colors.tertiary},
  chips: {flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs},
  chip: {
    minHeight: 32,
    justifyContent: 'center',
    paddingVertical: spacing.xxs,
    paddingHorizontal: spacing.sm,
    borderRadius: borderRadius.full,
    backgroundColor: colors.elevated,
  },
  chipText: {...typography.regularPlus, color: colors.primary},
}))
