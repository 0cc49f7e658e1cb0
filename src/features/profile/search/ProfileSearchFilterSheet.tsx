import {type Ref, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {type PressableInstance, StyleSheet, Text, View} from 'react-native'
import {
  DEFAULT_PROFILE_SEARCH_FILTERS,
  type ProfileSearchFilters,
} from '@/data/repositories/records/users'
import type {TextKey} from '@/i18n/texts'
import {chosen} from '@/platform/accessibility'
import {createStyles, useTheme} from '@/platform/theme'
import {useLastPresent} from '@/platform/useLastPresent'
import {Button, CustomPressable} from '@/ui/buttons'
import {CheckIcon, ChevronRightIcon} from '@/ui/icons'
import {SheetFrame} from '@/ui/sheets'
import {readFirst} from '@/ui/top-layer'

type Field = keyof ProfileSearchFilters

/** Each with its texts, in the order of the sheet. */
const OPTIONS: {[Name in Field]: Record<ProfileSearchFilters[Name], TextKey>} = {
  elementType: {
    all: 'profile.allElements',
    images: 'searchFilters.elementType.images',
    videos: 'searchFilters.elementType.videos',
    urls: 'searchFilters.elementType.urls',
    notes: 'searchFilters.elementType.notes',
  },
  sortBy: {
    relevance: 'searchFilters.profileSort.relevance',
    newest: 'searchFilters.profileSort.newest',
    oldest: 'searchFilters.profileSort.oldest',
    mostPopular: 'searchFilters.profileSort.mostPopular',
  },
}
const FIELDS = ['elementType', 'sortBy'] as const

type ProfileSearchFilterSheetProps = {
  visible: boolean
  filters: ProfileSearchFilters
  onApply: (filters: ProfileSearchFilters) => void
  onClose: () => void
}

/** Chooses what a search within a profile finds first, and what it leaves out. */
export function ProfileSearchFilterSheet({visible, ...form}: ProfileSearchFilterSheetProps) {
  const {t} = useTranslation()
  return (
    <SheetFrame visible={visible} onClose={form.onClose} label={t('profile.sortBy')}>
      {/* The sheet forgets its content when it goes: what was not applied is dropped. */}
      <FilterForm {...form} />
    </SheetFrame>
  )
}

function FilterForm({filters, onApply, onClose}: Omit<ProfileSearchFilterSheetProps, 'visible'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const [draft, setDraft] = useState(filters)
  const [openField, setOpenField] = useState<Field | null>(null)
  const lastField = useLastPresent(openField)

  function apply(applied: ProfileSearchFilters) {
    onApply(applied)
    onClose()
  }

  if (openField) {
    return (
      <OptionList
        texts={OPTIONS[openField]}
        value={draft[openField]}
        onChoose={option => {
          setDraft({...draft, [openField]: option})
          setOpenField(null)
        }}
      />
    )
  }
  return (
    <View style={styles.page}>
      {FIELDS.map(field => (
        <FieldRow
          key={field}
          ref={field === lastField ? readFirst : null}
          label={t(`profile.${field}`)}
          value={t((OPTIONS[field] as Record<string, TextKey>)[draft[field]]!)}
          onPress={() => setOpenField(field)}
        />
      ))}
      <View style={styles.buttons}>
        <Button
          variant="outline"
          text={t('profile.reset')}
          style={styles.button}
          onPress={() => apply(DEFAULT_PROFILE_SEARCH_FILTERS)}
        />
        <Button text={t('profile.apply')} style={styles.button} onPress={() => apply(draft)} />
      </View>
    </View>
  )
}

type FieldRowProps = {
  label: string
  value: string
  onPress: () => void
  ref: Ref<PressableInstance>
}

function FieldRow({label, value, onPress, ref}: FieldRowProps) {
  const styles = useStyles()
  const {colors} = useTheme()
  return (
    <CustomPressable
      ref={ref}
      accessibilityLabel={`${label}, ${value}`}
      onPress={onPress}
      style={styles.row}
    >
      <Text style={styles.label}>{label}</Text>
      <View style={styles.value}>
        <Text numberOfLines={1} style={styles.quiet}>
          {value}
        </Text>
        <ChevronRightIcon size={16} color={colors.tertiary} />
      </View>
    </CustomPressable>
  )
}

type OptionListProps = {
  texts: Record<string, TextKey>
  value: string
  onChoose: (option: string) => void
}

function OptionList({texts, value, onChoose}: OptionListProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  return (
    <View style={styles.page}>
      {Object.entries(texts).map(([option, text], index) => {
        const isChosen = option === value
        return (
          <CustomPressable
            key={option}
            ref={isChosen ? readFirst : null}
            accessibilityLabel={t(text)}
            {...chosen(isChosen)}
            onPress={() => onChoose(option)}
            style={[styles.row, index > 0 && styles.divided]}
          >
            <Text style={isChosen ? styles.label : styles.quiet}>{t(text)}</Text>
            {isChosen ? <CheckIcon size={18} color={colors.primary} /> : null}
          </CustomPressable>
        )
      })}
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  page: {paddingHorizontal: spacing.md},
  row: {
    minHeight: 56,
    flexDirection: 'row',
    // Large texts stand below each other.
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    columnGap: spacing.md,
    paddingVertical: spacing.xs,
  },
  divided: {borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.surfaceBorder},
  label: {...typography.regularPlus, color: colors.primary},
  value: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.xxs},
  quiet: {...typography.regularPlus, flexShrink: 1, color: colors.tertiary},
  buttons: {flexDirection: 'row', gap: spacing.xs, marginTop: spacing.md},
  button: {flex: 1},
}))
