import {useCallback} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles, useTheme} from '@/platform/theme'
import {Avatar} from '@/ui/avatars'
import {CustomPressable, LogoSpinner} from '@/ui/buttons'
import {LoadErrorState} from '@/ui/chrome'
import {CheckIcon} from '@/ui/icons'
import {AppFlashList} from '@/ui/lists'
import type {PickedUser} from './postOptionsValue'
import {type UserChoice, useUserChoices} from './useUserChoices'

type UserChoiceListProps = {
  query: string
  /** Null if the first tap chooses, so that nobody is ticked. */
  pickedIds: readonly string[] | null
  onPick: (user: PickedUser) => void
}

export function UserChoiceList({query, pickedIds, onPick}: UserChoiceListProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {bottom} = useSafeAreaInsets()
  const {users, isLoading, hasFailed, retry} = useUserChoices(query)
  const renderUser = useCallback(
    ({item}: {item: UserChoice}) => (
      <UserRow user={item} isPicked={pickedIds?.includes(item.id)} onPick={onPick} />
    ),
    [pickedIds, onPick],
  )

  if (users.length === 0) {
    if (isLoading) return <LogoSpinner size={32} style={styles.spinner} />
    if (hasFailed) return <LoadErrorState onRetry={retry} />
    const text = query ? 'publish.compose.noUsers' : 'publish.compose.noFollowing'
    return <Text style={styles.empty}>{t(text)}</Text>
  }
  return (
    <AppFlashList
      data={users}
      keyExtractor={({id}) => id}
      renderItem={renderUser}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{paddingBottom: pickedIds ? 0 : bottom}}
    />
  )
}

type UserRowProps = {
  user: UserChoice
  isPicked?: boolean
  onPick: (user: PickedUser) => void
}

function UserRow({user: {id, username, name, avatar}, isPicked, onPick}: UserRowProps) {
  const styles = useStyles()
  const {colors} = useTheme()
  const hasTick = isPicked !== undefined
  return (
    <CustomPressable
      role={hasTick ? 'checkbox' : 'button'}
      accessibilityLabel={`${name || username}, @${username}`}
      aria-checked={isPicked}
      targetScale={0.98}
      onPress={() => onPick({id, username, name})}
      style={styles.row}
    >
      <Avatar source={avatar} seed={id} size="small" />
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.name}>
          {name || username}
        </Text>
        <Text numberOfLines={1} style={styles.username}>
          @{username}
        </Text>
      </View>
      {hasTick && (
        <View style={[styles.tick, isPicked && styles.ticked]}>
          {isPicked && <CheckIcon size={14} color={colors.inverted} />}
        </View>
      )}
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  spinner: {flex: 1, alignSelf: 'center'},
  empty: {
    ...typography.regular,
    flex: 1,
    padding: spacing.xl,
    textAlign: 'center',
    color: colors.tertiary,
  },
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.md,
  },
  names: {flex: 1, gap: spacing.xxs},
  name: {...typography.regularPlus, color: colors.primary},
  username: {...typography.caption, color: colors.tertiary},
  tick: {
    width: 22,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: colors.surfaceBorder,
    borderRadius: borderRadius.full,
  },
  ticked: {borderColor: colors.primary, backgroundColor: colors.primary},
}))
