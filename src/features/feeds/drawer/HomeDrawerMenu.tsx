import type {ReactNode} from 'react'
import {useTranslation} from 'react-i18next'
import {ScrollView, Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {MeSummary} from '@/data/repositories/records/users'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {createStyles, useTheme} from '@/platform/theme'
import {Avatar} from '@/ui/avatars'
import {CustomPressable} from '@/ui/buttons'
import {closeHomeDrawer} from './homeDrawerStore'
import {MENU_GROUPS, openOwnProfile} from './menuEntries'

const ICON_SIZE = 22

export function HomeDrawerMenu() {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors, spacing} = useTheme()
  const {bottom} = useSafeAreaInsets()
  const user = useCurrentUser()

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{paddingBottom: bottom + spacing.lg}}
    >
      {user ? <ProfileRow user={user} /> : null}
      {MENU_GROUPS.map((entries, group) => (
        <View key={group}>
          <View style={styles.divider} />
          {entries.map(({labelKey, Icon, open}) => (
            <MenuRow key={labelKey} label={t(labelKey)} onPress={() => open(user?.id ?? '')}>
              <Icon size={ICON_SIZE} color={colors.primary} />
              <Text style={styles.label}>{t(labelKey)}</Text>
            </MenuRow>
          ))}
        </View>
      ))}
    </ScrollView>
  )
}

function ProfileRow({user}: {user: MeSummary}) {
  const styles = useStyles()
  const name = user.fullName || user.username

  return (
    <MenuRow label={name} onPress={openOwnProfile}>
      <Avatar size="small" source={user.avatar} seed={user.id} />
      <View style={styles.names}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {user.username ? (
          <Text numberOfLines={1} style={styles.username}>
            @{user.username}
          </Text>
        ) : null}
      </View>
    </MenuRow>
  )
}

type MenuRowProps = {label: string; onPress: () => void; children: ReactNode}

function MenuRow({label, onPress, children}: MenuRowProps) {
  const styles = useStyles()
  return (
    <CustomPressable
      accessibilityLabel={label}
      onPress={() => {
        closeHomeDrawer()
        onPress()
      }}
      style={styles.row}
    >
      {children}
    </CustomPressable>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.xxs,
    paddingHorizontal: spacing.md,
  },
  label: {...typography.regularPlus, flexShrink: 1, color: colors.primary},
  names: {flex: 1, paddingVertical: spacing.xs},
  name: {...typography.largePlus, color: colors.primary},
  username: {...typography.caption, color: colors.tertiary},
  divider: {
    height: 0.5,
    marginVertical: spacing.xs,
    marginHorizontal: spacing.md,
    backgroundColor: colors.surfaceBorder,
  },
}))
