import {useTranslation} from 'react-i18next'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ScreenProps} from '@/platform/pages/navigation'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles, useTheme} from '@/platform/theme'
import {useRemovalGuard} from '@/platform/touch-and-keys/useRemovalGuard'
import {EmptyText, LoadErrorState, ScreenHeader, Skeleton} from '@/ui/chrome'
import {AppFlashList} from '@/ui/lists'
import {ConnectionListItem} from '@/ui/people'
import {useGoingOn} from '@/ui/top-layer'
import {useBlockedAccounts} from './useBlockedAccounts'

export function BlockedAccountsScreen({navigation}: ScreenProps<'BlockedAccounts'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  useHideDynamicBar()

  return (
    <View style={styles.screen}>
      <ScreenHeader title={t('settings.blockedAccounts')} onBack={() => navigation.goBack()} />
      <BlockedAccounts />
    </View>
  )
}

function BlockedAccounts() {
  const {t} = useTranslation()
  const styles = useStyles()
  const {spacing} = useTheme()
  const {bottom} = useSafeAreaInsets()
  const {accounts, isLoading, hasFailed, retry, busyIds, unblock} = useBlockedAccounts()
  const {refOf, goOnAfter} = useGoingOn()
  const mayRemove = useRemovalGuard()

  async function letIn(userId: string) {
    if (!mayRemove()) return
    const ids = accounts.map(({id}) => id)
    if (await unblock(userId)) goOnAfter(userId, ids)
  }

  if (isLoading) return <BlockedSkeleton />
  if (hasFailed) return <LoadErrorState onRetry={retry} />
  if (accounts.length === 0) {
    return <EmptyText text={t('settings.noBlockedAccounts')} />
  }
  return (
    <AppFlashList
      data={accounts}
      extraData={busyIds}
      keyExtractor={({id}) => id}
      ItemSeparatorComponent={RowSeparator}
      renderItem={({item}) => (
        <View style={styles.row}>
          <ConnectionListItem
            compact
            connection={item}
            action={{
              text: t('settings.unblock'),
              loading: busyIds.includes(item.id),
              ref: refOf(item.id),
              onPress: () => void letIn(item.id),
            }}
          />
        </View>
      )}
      contentContainerStyle={{
        paddingHorizontal: spacing.md,
        paddingBottom: bottom + spacing.md,
      }}
    />
  )
}

function RowSeparator() {
  const styles = useStyles()
  return <View style={styles.separator} />
}

function BlockedSkeleton() {
  const styles = useStyles()
  return [0, 1, 2].map(row => (
    <View key={row} style={styles.skeleton}>
      <Skeleton variant="circular" width={AVATAR_SIZE} height={AVATAR_SIZE} />
      <View style={styles.bars}>
        <Skeleton width="60%" height={16} borderRadius={4} />
        <Skeleton width="45%" height={12} borderRadius={4} />
      </View>
    </View>
  ))
}

const AVATAR_SIZE = 40

const useStyles = createStyles(({colors, spacing}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  row: {paddingVertical: spacing.xs},
  separator: {
    height: StyleSheet.hairlineWidth,
    marginLeft: AVATAR_SIZE + spacing.sm,
    backgroundColor: colors.surfaceBorder,
  },
  skeleton: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.sm,
    paddingHorizontal: spacing.md,
  },
  bars: {flex: 1, gap: spacing.xs},
}))
