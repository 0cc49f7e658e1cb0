import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {imageFromUrl} from '@/data/repositories/mappers/images'
import {createStyles, useTheme} from '@/platform/theme'
import {Avatar} from '@/ui/avatars'
import {Button, CustomPressable, LogoSpinner} from '@/ui/buttons'
import {MoreIcon} from '@/ui/icons'
import {useLargeText} from '@/ui/layout'
import {communityUserName} from '../communityUserName'
import type {MemberRow} from './useMembers'

type MemberListItemProps = {
  row: MemberRow
  isBanned: boolean
  /** While the service is asked to change something about this person. */
  isBusy: boolean
  onPress: () => void
  onMore: () => void
  onUnban: () => void
}

export function MemberListItem({
  row: {user, isOwner},
  isBanned,
  isBusy,
  onPress,
  onMore,
  onUnban,
}: MemberListItemProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  // Large texts leave little room beside the button.
  const nameLines = useLargeText() ? 2 : 1

  return (
    <View style={styles.row}>
      <CustomPressable onPress={onPress} style={styles.person}>
        <Avatar size="small" source={imageFromUrl(user.avatarUrl)} seed={user.id} />
        <View style={styles.names}>
          <Text numberOfLines={nameLines} style={styles.name}>
            {communityUserName(user)}
          </Text>
          {isOwner ? <Text style={styles.owner}>{t('community.manage.owner')}</Text> : null}
        </View>
      </CustomPressable>
      {isBusy ? <LogoSpinner tintColor={colors.tertiary} /> : null}
      {isBanned && !isBusy ? (
        <Button
          size="extraSmall"
          variant="secondary"
          text={t('community.manage.unban')}
          onPress={onUnban}
        />
      ) : null}
      {isBanned || isOwner || isBusy ? null : (
        <CustomPressable accessibilityLabel={t('a11y.more')} hitSlop={10} onPress={onMore}>
          <MoreIcon size={20} color={colors.primary} />
        </CustomPressable>
      )}
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.md,
  },
  person: {flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: spacing.sm},
  names: {flex: 1, minWidth: 0, gap: 2},
  name: {...typography.regularPlus, color: colors.primary},
  owner: {...typography.caption, color: colors.tertiary},
}))
