import {Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {Avatar} from '@/ui/avatars'
import {CustomPressable} from '@/ui/buttons'
import {CheckIcon} from '@/ui/icons'
import type {Person} from './usePeople'

type PersonRowProps = {
  person: Person
  /** Left out where the first press chooses. */
  isSelected?: boolean
  tickSize?: 22 | 24
  onPress: () => void
}

/** Somebody to choose, alone or with others. */
export function PersonRow({
  person: {id, name, username, avatar},
  isSelected,
  tickSize = 24,
  onPress,
}: PersonRowProps) {
  const styles = useStyles()
  const {colors} = useTheme()
  return (
    <CustomPressable
      role={isSelected === undefined ? 'button' : 'checkbox'}
      accessibilityLabel={`${name || username}, @${username}`}
      aria-checked={isSelected}
      onPress={onPress}
      style={styles.row}
    >
      <Avatar source={avatar} seed={id} />
      <View style={styles.lines}>
        <Text numberOfLines={1} style={styles.name}>
          {name || username}
        </Text>
        <Text numberOfLines={1} style={styles.username}>
          @{username}
        </Text>
      </View>
      {isSelected === undefined ? null : (
        <View
          style={[styles.ring, {width: tickSize, height: tickSize}, isSelected && styles.filled]}
        >
          {isSelected ? <CheckIcon size={tickSize - 8} color={colors.inverted} /> : null}
        </View>
      )}
    </CustomPressable>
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
  lines: {flex: 1, minWidth: 0, gap: 2},
  name: {...typography.regularPlus, color: colors.primary},
  username: {...typography.regular, color: colors.tertiary},
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: borderRadius.full,
    borderColor: colors.disabled,
  },
  filled: {borderColor: colors.primary, backgroundColor: colors.primary},
}))
