import type {ComponentProps} from 'react'
import {useTranslation} from 'react-i18next'
import {useTheme} from '@/platform/theme'
import {IconButton} from '@/ui/buttons'
import {ChevronLeftIcon} from '@/ui/icons'
import {HEADER_ICON_SIZE} from '@/ui/layout'

type BackButtonProps = Pick<ComponentProps<typeof IconButton>, 'variant' | 'onPress' | 'style'>

export function BackButton({variant = 'secondary', ...button}: BackButtonProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  return (
    <IconButton
      {...button}
      variant={variant}
      accessibilityLabel={t('common.back')}
      Icon={<ChevronLeftIcon size={HEADER_ICON_SIZE} color={colors.primary} />}
    />
  )
}
