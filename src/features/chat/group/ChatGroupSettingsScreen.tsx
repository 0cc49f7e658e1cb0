import {useIsFocused} from '@react-navigation/native'
import {useEffect, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {FlatList, StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ChatParticipant} from '@/data/repositories/records/chat'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import type {ScreenProps} from '@/platform/pages/navigation'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles, useTheme} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {ScreenHeader} from '@/ui/chrome'
import {SignOutIcon} from '@/ui/icons'
import {CHAT_AVATAR_SIZE} from '../conversations/ChatAvatar'
import {leaveGroupChat} from '../store/groups'
import {fetchConversation} from '../store/keeping'
import {useConversation} from '../store/useConversation'
import {GroupHeader} from './GroupHeader'
import {LeaveGroupSheet} from './LeaveGroupSheet'
import {MemberMenu} from './MemberMenu'
import {MemberRow} from './MemberRow'
import {isAdmin, sortedMembers} from './members'
import {useGroupAction} from './useGroupAction'

export function ChatGroupSettingsScreen({
  route: {
    params: {conversationId},
  },
  navigation,
}: ScreenProps<'ChatGroupSettings'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors, spacing} = useTheme()
  const {bottom} = useSafeAreaInsets()
  const myUserId = useCurrentUser()?.id ?? null
  const isFocused = useIsFocused()
  const conversation = useConversation(conversationId)
  const [member, setMember] = useState<ChatParticipant | null>(null)
  const [isLeaving, setIsLeaving] = useState(false)
  const {run} = useGroupAction()
  useHideDynamicBar()

  // A group that was left or closed takes its thread along, which stands beneath.
  const isGone = conversation === undefined
  useEffect(() => {
    if (isGone && isFocused) navigation.popToTop()
  }, [isGone, isFocused, navigation])
  useEffect(() => void fetchConversation(conversationId), [conversationId])

  if (!conversation) return <View style={styles.screen} />
  const canManage = isAdmin(conversation, myUserId)
  return (
    <View style={styles.screen}>
      <ScreenHeader title={t('chat.groupSettings')} onBack={() => navigation.goBack()} />
      <FlatList
        data={sortedMembers(conversation)}
        keyExtractor={({userId}) => userId}
        ListHeaderComponent={
          <GroupHeader conversation={conversation} myUserId={myUserId} canManage={canManage} />
        }
        renderItem={({item}) => (
          <MemberRow
            member={item}
            isMe={item.userId === myUserId}
            onPress={() => setMember(item)}
          />
        )}
        ItemSeparatorComponent={Separator}
        ListFooterComponent={
          <Button
            fullWidth
            variant="secondary"
            text={t('chat.leaveGroup')}
            textColor={colors.alert}
            leftIcon={<SignOutIcon size={20} color={colors.alert} />}
            onPress={() => setIsLeaving(true)}
          />
        }
        ListFooterComponentStyle={styles.footer}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{paddingBottom: bottom + spacing.md}}
      />
      <MemberMenu
        conversationId={conversationId}
        member={member}
        canManage={canManage}
        onClose={() => setMember(null)}
      />
      <LeaveGroupSheet
        visible={isLeaving}
        conversation={conversation}
        myUserId={myUserId}
        onClose={() => setIsLeaving(false)}
        onConfirm={() => {
          setIsLeaving(false)
          void run(() => leaveGroupChat(conversationId))
        }}
      />
    </View>
  )
}

function Separator() {
  const styles = useStyles()
  return <View style={styles.separator} />
}

const useStyles = createStyles(({colors, spacing}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  separator: {
    height: StyleSheet.hairlineWidth,
    marginLeft: spacing.md + CHAT_AVATAR_SIZE + spacing.sm,
    backgroundColor: colors.surfaceBorder,
  },
  footer: {padding: spacing.md},
}))
