import {View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {LogoSpinner} from '@/ui/buttons'
import {CheckIcon, CloseIcon, createLucideIcon} from '@/ui/icons'
import type {ToastVariant} from './toastStore'

const InfoIcon = createLucideIcon('Info', [
  ['circle', {cx: 12, cy: 12, r: 10}],
  ['path', {d: 'M12 16V12'}],
  ['path', {d: 'M12 8H12.01'}],
])

const icons = {success: CheckIcon, error: CloseIcon, info: InfoIcon}

export function ToastIcon({variant}: {variant: ToastVariant}) {
  const {colors} = useTheme()
  const styles = useStyles()
  const Icon = variant === 'loading' ? null : icons[variant]

  return (
    <View style={styles.circle}>
      {Icon ? (
        <Icon size={18} color={colors.inverted} />
      ) : (
        <LogoSpinner size={16} tintColor={colors.inverted} />
      )}
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors}) => ({
  circle: {
    flexShrink: 0,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.full,
    backgroundColor: colors.primary,
  },
}))
