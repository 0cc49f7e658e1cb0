import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {ChevronDownIcon, ChevronUpIcon} from '@/ui/icons'

/** One rule a line. They unfold with a tap. */
export function CommunityRules({rules}: {rules: string | null}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const [isUnfolded, setUnfolded] = useState(false)
  const lines = (rules ?? '').split('\n').flatMap(line => line.trim() || [])
  const Chevron = isUnfolded ? ChevronUpIcon : ChevronDownIcon

  if (lines.length === 0) return null
  return (
    <CustomPressable
      aria-expanded={isUnfolded}
      targetScale={0.99}
      onPress={() => setUnfolded(!isUnfolded)}
      style={styles.box}
    >
      <View style={styles.head}>
        <Text style={styles.title}>{t('community.rules')}</Text>
        <Chevron size={16} color={colors.tertiary} />
      </View>
      {isUnfolded
        ? lines.map((rule, index) => (
            // oxlint-disable-next-line react/no-array-index-key -- a rule may stand there twice
            <Text key={index} style={styles.rule}>
              {index + 1}. {rule}
            </Text>
          ))
        : null}
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  box: {
    gap: spacing.xs,
    marginHorizontal: spacing.sm,
    padding: spacing.sm,
    borderRadius: borderRadius.md,
    backgroundColor: colors.elevated,
  },
  head: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  title: {...typography.regularPlus, flexShrink: 1, color: colors.primary},
  rule: {...typography.regular, lineHeight: 20, color: colors.primary},
}))
