import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {CommunityUser} from '@/data/repositories/records/communities'
import type {ScreenProps} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {useOpenPage} from '@/platform/pages/useOpenPage'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles} from '@/platform/theme'
import {CustomPressable, LogoSpinner} from '@/ui/buttons'
import {ScreenHeader} from '@/ui/chrome'
import {BlockedUserIcon, SignOutIcon} from '@/ui/icons'
import {AppFlashList} from '@/ui/lists'
import {SheetMenuModal} from '@/ui/sheets'
import {MemberListItem} from './MemberListItem'
import {useMemberActions} from './useMemberActions'
import {useMembers} from './useMembers'

/** For a community's owner: who is in it, or who is banned from it. */
export function CommunityMembersScreen({navigation, route}: ScreenProps<'CommunityMembers'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {bottom} = useSafeAreaInsets()
  const {communityId, mode} = route.params
  const isBans = mode === 'bans'
  const openPage = useOpenPage()
  const [menuUser, setMenuUser] = useState<CommunityUser | null>(null)
  const members = useMembers(communityId, mode)
  const {busyUserIds, askToKick, askToBan, unban} = useMemberActions(communityId, members.remove)
  useHideDynamicBar()

  return (
    <View style={styles.page}>
      <ScreenHeader
        title={t(isBans ? 'community.manage.bans' : 'community.manage.members')}
        onBack={navigation.goBack}
      />
      {members.status === 'failed' ? (
        <CustomPressable onPress={members.retry} style={styles.retry}>
          <Text style={styles.message}>{t('community.loadFailed')}</Text>
        </CustomPressable>
      ) : null}
      {members.status === 'loading' ? <LogoSpinner size={32} style={styles.spinner} /> : null}
      {members.status === 'ready' ? (
        <AppFlashList
          data={members.items}
          extraData={busyUserIds}
          keyExtractor={({user}) => user.id}
          renderItem={({item}) => (
            <MemberListItem
              row={item}
              isBanned={isBans}
              isBusy={busyUserIds.includes(item.user.id)}
              onPress={() => openPage(Routes.PROFILE, {userId: item.user.id})}
              onMore={() => setMenuUser(item.user)}
              onUnban={() => unban(item.user)}
            />
          )}
          ListEmptyComponent={
            <Text style={[styles.message, styles.empty]}>
              {t(isBans ? 'community.manage.noBans' : 'community.manage.noMembers')}
            </Text>
          }
          ListFooterComponent={
            members.isLoadingMore ? <LogoSpinner size={24} style={styles.moreSpinner} /> : null
          }
          onEndReached={members.loadMore}
          onEndReachedThreshold={0.5}
          contentContainerStyle={{paddingBottom: bottom + 24}}
        />
      ) : null}
      <SheetMenuModal
        visible={menuUser !== null}
        onClose={() => setMenuUser(null)}
        awaitDismiss
        groups={[
          [
            {
              key: 'kick',
              label: t('community.manage.kick'),
              Icon: SignOutIcon,
              destructive: true,
              onPress: () => menuUser && askToKick(menuUser),
            },
            {
              key: 'ban',
              label: t('community.manage.ban'),
              Icon: BlockedUserIcon,
              destructive: true,
              onPress: () => menuUser && askToBan(menuUser),
            },
          ],
        ]}
      />
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  page: {flex: 1, backgroundColor: colors.background},
  retry: {marginTop: 80, alignSelf: 'center', padding: spacing.md},
  spinner: {marginTop: 80, alignSelf: 'center'},
  moreSpinner: {alignSelf: 'center', marginVertical: spacing.md},
  message: {...typography.regular, textAlign: 'center', color: colors.tertiary},
  empty: {marginTop: 80, paddingHorizontal: spacing.xl},
}))
