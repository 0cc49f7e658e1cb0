import {useTranslation} from 'react-i18next'
import {StyleSheet, Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {IconButton} from '@/ui/buttons'
import {CloseIcon} from '@/ui/icons'

type SheetHeaderProps = {title: string; onClosePress: () => void}

export function SheetHeader({title, onClosePress}: SheetHeaderProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()

  return (
    <View style={styles.header}>
      <IconButton
        accessibilityLabel={t('a11y.close')}
        Icon={<CloseIcon size={24} color={colors.primary} />}
        onPress={onClosePress}
        style={styles.close}
      />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <View style={styles.counterweight} />
    </View>
  )
}

const useStyles = createStyles(({colors, shadows, spacing, typography}) => ({
  header: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
  close: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
    backgroundColor: colors.background,
    boxShadow: shadows.strong,
  },
  title: {...typography.largePlus, flex: 1, textAlign: 'center', color: colors.primary},
  /** As wide as the button, so that the title stands in the middle. */
  counterweight: {width: 40},
}))
