import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {IconButton} from '@/ui/buttons'
import {Zap} from '@/ui/icons'
import {HEADER_ICON_SIZE} from '@/ui/layout'
import {useActivityUnreadStore} from './activityUnread'

/** Leads to what others did, and tells whether there is something new. */
export function ActivityIconButton({onPress}: {onPress: () => void}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const hasUnread = useActivityUnreadStore(activity => activity.hasUnread)
  return (
    <View>
      <IconButton
        accessibilityLabel={t(hasUnread ? 'activity.unread' : 'activity.title')}
        Icon={<Zap size={HEADER_ICON_SIZE} color={colors.primary} />}
        onPress={onPress}
      />
      {hasUnread ? <View testID="unread-activity" style={styles.dot} /> : null}
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors}) => ({
  dot: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 6,
    height: 6,
    borderRadius: borderRadius.full,
    backgroundColor: colors.badge,
    pointerEvents: 'none',
  },
}))
