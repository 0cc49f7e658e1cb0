import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {IconButton} from '@/ui/buttons'
import {FilterIcon} from '@/ui/icons'
import {HEADER_ICON_SIZE} from '@/ui/layout'

type ProfileSearchFilterButtonProps = {
  /** Something is filtered, or in another order than usual. */
  active: boolean
  onPress: () => void
}

export function ProfileSearchFilterButton({active, onPress}: ProfileSearchFilterButtonProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  return (
    <IconButton
      accessibilityLabel={t('profile.sortBy')}
      onPress={onPress}
      Icon={
        <View>
          <FilterIcon size={HEADER_ICON_SIZE} color={colors.primary} />
          {active ? <View style={styles.dot} /> : null}
        </View>
      }
    />
  )
}

const useStyles = createStyles(({borderRadius, colorPalette}) => ({
  dot: {
    position: 'absolute',
    top: -2,
    right: -2,
    width: 8,
    height: 8,
    borderRadius: borderRadius.full,
    backgroundColor: colorPalette.green,
  },
}))
