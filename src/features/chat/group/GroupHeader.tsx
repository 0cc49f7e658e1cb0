import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {StyleSheet, Text, View} from 'react-native'
import type {ChatConversation} from '@/data/repositories/records/chat'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {ChevronRightIcon, PlusIcon} from '@/ui/icons'
import {CHAT_AVATAR_SIZE, ChatAvatar} from '../conversations/ChatAvatar'
import {conversationTitle} from '../conversations/names'
import {RenameDialog} from './RenameDialog'

type GroupHeaderProps = {
  conversation: ChatConversation
  myUserId: string | null
  /** Admins may rename the group and add people. */
  canManage: boolean
}

export function GroupHeader({conversation, myUserId, canManage}: GroupHeaderProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const openPage = useOpenPage()
  const [isRenaming, setIsRenaming] = useState(false)
  const {id, name, participants} = conversation

  return (
    <View>
      <CustomPressable
        role={canManage ? 'button' : undefined}
        disabled={!canManage}
        onPress={() => setIsRenaming(true)}
        style={[styles.row, styles.divided]}
      >
        <ChatAvatar conversation={conversation} myUserId={myUserId} />
        <View style={styles.lines}>
          <Text style={styles.label}>{t('chat.groupName')}</Text>
          <Text numberOfLines={1} style={[styles.name, !name && styles.unnamed]}>
            {conversationTitle(conversation, myUserId, t)}
          </Text>
        </View>
        {canManage ? <ChevronRightIcon size={24} color={colors.tertiary} /> : null}
      </CustomPressable>
      <Text role="heading" style={styles.heading}>
        {t('chat.memberCount', {count: participants.length})}
      </Text>
      {canManage ? (
        <CustomPressable
          onPress={() => openPage('ChatNew', {addToConversationId: id})}
          style={styles.row}
        >
          <View style={styles.disc}>
            <PlusIcon size={24} color={colors.primary} />
          </View>
          <Text style={styles.name}>{t('chat.addMembers')}</Text>
        </CustomPressable>
      ) : null}
      <RenameDialog
        open={isRenaming}
        conversation={conversation}
        myUserId={myUserId}
        onClose={() => setIsRenaming(false)}
      />
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.md,
  },
  divided: {borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: colors.surfaceBorder},
  lines: {flex: 1, minWidth: 0, gap: 2},
  label: {...typography.caption, color: colors.tertiary},
  name: {...typography.regularPlus, color: colors.primary},
  unnamed: {color: colors.secondary},
  heading: {
    ...typography.regular,
    paddingTop: spacing.md,
    paddingHorizontal: spacing.md,
    color: colors.tertiary,
  },
  disc: {
    width: CHAT_AVATAR_SIZE,
    height: CHAT_AVATAR_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.full,
    backgroundColor: colors.elevated,
  },
}))
