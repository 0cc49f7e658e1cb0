import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {imageFromUrl} from '@/data/repositories/mappers/images'
import type {CommunityUser} from '@/data/repositories/records/communities'
import {createStyles} from '@/platform/theme'
import {AvatarStack} from '@/ui/avatars'
import {CustomPressable} from '@/ui/buttons'

type HeroOwnerProps = {
  owner: CommunityUser | null
  stats: string
  onPress: (userId: string) => void
}

/** Who founded the community, and how many have come. */
export function HeroOwner({owner, stats, onPress}: HeroOwnerProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const createdBy = owner?.username
    ? t('community.createdBy', {name: `@${owner.username}`})
    : undefined
  const openOwner = {role: 'link', hitSlop: 6, onPress: () => owner && onPress(owner.id)} as const

  return (
    <View style={styles.block}>
      <View style={styles.row}>
        {owner ? (
          <CustomPressable {...openOwner} aria-hidden tabIndex={-1}>
            <AvatarStack
              avatars={[{avatar: imageFromUrl(owner.avatarUrl), seed: owner.id}]}
              max={5}
            />
          </CustomPressable>
        ) : null}
        <Text style={styles.text}>{stats}</Text>
      </View>
      {createdBy ? (
        <CustomPressable {...openOwner} style={styles.creator}>
          <Text style={styles.text}>{createdBy}</Text>
        </CustomPressable>
      ) : null}
    </View>
  )
}

const useStyles = createStyles(({spacing, typography}) => ({
  block: {gap: spacing.xxs},
  row: {flexDirection: 'row', alignItems: 'center', gap: spacing.xs},
  text: {...typography.regular, flexShrink: 1, color: 'rgba(255, 255, 255, 0.8)'},
  creator: {alignSelf: 'flex-start'},
}))
