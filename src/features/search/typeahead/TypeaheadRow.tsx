import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {TypeaheadItem} from '@/data/repositories/records/search'
import {createStyles, useTheme} from '@/platform/theme'
import {Avatar} from '@/ui/avatars'
import {CustomPressable} from '@/ui/buttons'
import {CoverPicture} from '@/ui/elements'
import {SearchIcon} from '@/ui/icons'

export type TypeaheadPresses = {
  onTermPress: (searchTerm: string) => void
  onUserPress: (userId: string) => void
  onClusterPress: (cluster: {id: string; name: string}) => void
}

type TypeaheadRowProps = TypeaheadPresses & {item: TypeaheadItem}

export function TypeaheadRow({item, onTermPress, onUserPress, onClusterPress}: TypeaheadRowProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()

  function describe() {
    switch (item.kind) {
      case 'term':
        return {
          picture: (
            <View style={styles.disc}>
              <SearchIcon size={16} color={colors.tertiary} />
            </View>
          ),
          title: item.searchTerm,
          onPress: () => onTermPress(item.searchTerm),
        }
      case 'user':
        return {
          picture: <Avatar size="medium" source={item.avatar} seed={item.id} />,
          title: item.name,
          about: `@${item.username}`,
          onPress: () => onUserPress(item.id),
        }
      case 'cluster':
        return {
          picture: (
            <View style={styles.cover}>
              <CoverPicture cover={item.cover} />
            </View>
          ),
          title: item.name,
          about: `@${item.ownerUsername} · ${t('cluster.elementCount', {count: item.elementCount})}`,
          onPress: () => onClusterPress(item),
        }
    }
  }
  const {picture, title, about, onPress} = describe()

  return (
    <CustomPressable
      haptics={false}
      accessibilityLabel={title}
      onPress={onPress}
      style={styles.row}
    >
      <View style={styles.picture}>{picture}</View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {about ? (
          <Text numberOfLines={1} style={styles.about}>
            {about}
          </Text>
        ) : null}
      </View>
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.sm},
  // As wide as the largest, an avatar, so that all titles begin in one line.
  picture: {width: 56, alignItems: 'center'},
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    borderRadius: borderRadius.full,
    backgroundColor: colors.elevated,
  },
  cover: {
    width: 40,
    height: 40,
    borderRadius: borderRadius.element,
    overflow: 'hidden',
    backgroundColor: colors.elevated,
  },
  texts: {flex: 1, minWidth: 0, gap: 2},
  title: {...typography.largePlus, color: colors.primary},
  about: {...typography.caption, color: colors.tertiary},
}))
