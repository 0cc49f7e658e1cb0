import {useId} from 'react'
import {useTranslation} from 'react-i18next'
import {Pressable, Text, View} from 'react-native'
import type {ContentFilterLevel} from '@/data/repositories/records/account'
import {createStyles, useTheme} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {LockIcon} from '@/ui/icons'
import {useLargeText} from '@/ui/layout'

type FilterCardProps = {
  title: string
  description: string
  level: ContentFilterLevel
  onChange: (level: ContentFilterLevel) => void
  /** Set while the user is too young, or may be: then the content cannot be shown openly. */
  onConfirmAge?: () => void
}

const LEVELS = [
  {level: 'Show', labelKey: 'settings.show'},
  {level: 'Blur', labelKey: 'settings.blur'},
  {level: 'Hide', labelKey: 'settings.hide'},
] as const

export function FilterCard({title, description, level, onChange, onConfirmAge}: FilterCardProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const isStacked = useLargeText()
  const isLocked = onConfirmAge !== undefined
  const titleId = useId()

  return (
    <View style={styles.card}>
      <View style={styles.titleRow}>
        <Text id={titleId} role="heading" style={styles.title}>
          {title}
        </Text>
        {isLocked ? <LockIcon size={14} color={colors.primary} /> : null}
      </View>
      <Text style={styles.description}>{description}</Text>
      <View
        role="radiogroup"
        // With a name of its own, phones would read the title twice.
        aria-labelledby={titleId}
        style={[styles.levels, isStacked && styles.stacked]}
      >
        {LEVELS.map(option => {
          const isSelected = option.level === level
          const isDisabled = isLocked && option.level === 'Show'
          return (
            <Pressable
              key={option.level}
              role="radio"
              aria-checked={isSelected}
              disabled={isDisabled}
              onPress={() => onChange(option.level)}
              style={[styles.level, !isStacked && styles.equalShare, isSelected && styles.selected]}
            >
              <Text
                numberOfLines={1}
                adjustsFontSizeToFit
                style={[
                  styles.label,
                  isSelected && styles.selectedLabel,
                  isDisabled && styles.disabledLabel,
                ]}
              >
                {t(option.labelKey)}
              </Text>
            </Pressable>
          )
        })}
      </View>
      {isLocked ? (
        <Button
          text={t('settings.confirmAge')}
          variant="outline"
          size="regular"
          onPress={onConfirmAge}
          style={styles.confirmAge}
        />
      ) : null}
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  card: {
    gap: spacing.xs,
    padding: spacing.md,
    borderRadius: borderRadius.lg,
    backgroundColor: colors.elevated,
  },
  titleRow: {flexDirection: 'row', alignItems: 'center', gap: spacing.xxs},
  title: {...typography.largePlus, flexShrink: 1, color: colors.primary},
  description: {...typography.regular, color: colors.tertiary},
  levels: {
    flexDirection: 'row',
    marginTop: spacing.xs,
    padding: 2,
    borderRadius: borderRadius.full,
    backgroundColor: colors.background,
  },
  stacked: {flexDirection: 'column', borderRadius: borderRadius.lg},
  equalShare: {flex: 1},
  level: {
    minHeight: 40,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.xxs,
    borderRadius: borderRadius.full,
  },
  selected: {backgroundColor: colors.primary},
  label: {...typography.regularPlus, color: colors.primary},
  selectedLabel: {color: colors.inverted},
  disabledLabel: {color: colors.disabled},
  confirmAge: {alignSelf: 'flex-start', marginTop: spacing.xs},
}))
