import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {ChatParticipant} from '@/data/repositories/records/chat'
import {createStyles} from '@/platform/theme'
import {Avatar} from '@/ui/avatars'
import {CustomPressable} from '@/ui/buttons'
import {nameOfUser} from '../conversations/names'

type MemberRowProps = {member: ChatParticipant; isMe: boolean; onPress: () => void}

export function MemberRow({member: {userId, user, role}, isMe, onPress}: MemberRowProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  return (
    <CustomPressable
      role={isMe ? undefined : 'button'}
      disabled={isMe}
      onPress={onPress}
      style={styles.row}
    >
      <Avatar source={user?.avatar} seed={userId} />
      <View style={styles.lines}>
        <Text numberOfLines={1} style={styles.name}>
          {nameOfUser(user, t)}
          {isMe ? <Text style={styles.note}> {t('chat.you')}</Text> : null}
        </Text>
        {user?.username ? (
          <Text numberOfLines={1} style={styles.note}>
            @{user.username}
          </Text>
        ) : null}
      </View>
      {role === 'admin' ? <Text style={styles.note}>{t('chat.admin')}</Text> : null}
    </CustomPressable>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.md,
  },
  lines: {flex: 1, minWidth: 0, gap: 2},
  name: {...typography.regularPlus, color: colors.primary},
  note: {...typography.regular, color: colors.tertiary},
}))
