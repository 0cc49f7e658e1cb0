import {View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {LogoSpinner} from '@/ui/buttons'
import {CheckIcon, CloseIcon, Info} from '@/ui/icons'
import type {ToastVariant} from './toastStore'

const icons = {success: CheckIcon, error: CloseIcon, info: Info}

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
