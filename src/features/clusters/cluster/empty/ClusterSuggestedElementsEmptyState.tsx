import {useTranslation} from 'react-i18next'
import {StyleSheet, Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {Skeleton} from '@/ui/chrome'
import {GatedElementImage} from '@/ui/elements'
import {SUGGESTION_COUNT, type useSuggestedElements} from './useSuggestedElements'

type ClusterSuggestedElementsEmptyStateProps = ReturnType<typeof useSuggestedElements> & {
  onPress: () => void
}

/** Shows the owner of an empty collection what could go into it. */
export function ClusterSuggestedElementsEmptyState({
  suggestions,
  isLoading,
  onPress,
}: ClusterSuggestedElementsEmptyStateProps) {
  const {t} = useTranslation()
  const styles = useStyles()

  return (
    <View style={styles.place}>
      <View>
        <Text style={styles.title}>{t('cluster.suggestedElementsTitle')}</Text>
        <Text style={styles.hint}>{t('cluster.suggestedElementsHint')}</Text>
      </View>
      <View style={styles.strip}>
        {isLoading
          ? Array.from({length: SUGGESTION_COUNT}, (_, index) => (
              <View key={index} style={styles.cell}>
                <Skeleton width="100%" height={STRIP_HEIGHT} borderRadius={0} />
              </View>
            ))
          : suggestions.map(element => (
              <GatedElementImage key={element.id} element={element} style={styles.cell} />
            ))}
      </View>
      <Button text={t('common.view')} fitContent disabled={isLoading} onPress={onPress} />
    </View>
  )
}

const STRIP_HEIGHT = 104

const useStyles = createStyles(({borderRadius, colors, shadows, spacing, typography}) => ({
  place: {
    alignItems: 'center',
    gap: spacing.md,
    paddingTop: spacing.xxxl,
    paddingHorizontal: spacing.md,
  },
  title: {...typography.headingMedium, textAlign: 'center', color: colors.primary},
  hint: {
    ...typography.caption,
    marginTop: spacing.xxs,
    textAlign: 'center',
    color: colors.tertiary,
  },
  strip: {
    flexDirection: 'row',
    gap: 2,
    width: '100%',
    maxWidth: 280,
    height: STRIP_HEIGHT,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
    borderRadius: borderRadius.xl,
    overflow: 'hidden',
    backgroundColor: colors.elevated,
    boxShadow: shadows.default,
  },
  cell: {flex: 1},
}))
