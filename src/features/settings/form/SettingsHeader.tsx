import type {ReactNode} from 'react'
import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {HeaderTitle} from '@/ui/chrome'
import {ChevronLeftIcon} from '@/ui/icons'
import {
  HEADER_CONTENT_HEIGHT,
  HEADER_CONTROL_HIT_SLOP,
  HEADER_CONTROL_SIZE,
  HEADER_HORIZONTAL_INSET,
  HEADER_ICON_SIZE,
} from '@/ui/layout'

type SettingsHeaderProps = {
  title: string
  onBackPress: () => void
  /** At the right end: the Save button of a form. */
  rightContent?: ReactNode
}

export function SettingsHeader({title, onBackPress, rightContent}: SettingsHeaderProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()

  return (
    <View style={styles.bar}>
      <CustomPressable
        accessibilityLabel={t('common.back')}
        hitSlop={HEADER_CONTROL_HIT_SLOP}
        onPress={onBackPress}
        style={styles.back}
      >
        <ChevronLeftIcon size={HEADER_ICON_SIZE} color={colors.surfaceInverted} />
      </CustomPressable>
      <HeaderTitle title={title}>{rightContent}</HeaderTitle>
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, shadows}) => ({
  bar: {
    height: HEADER_CONTENT_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: HEADER_HORIZONTAL_INSET,
  },
  back: {
    width: HEADER_CONTROL_SIZE,
    height: HEADER_CONTROL_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.full,
    backgroundColor: colors.sheetBackground,
    boxShadow: shadows.default,
  },
}))
