import {StyleSheet, Text, View} from 'react-native'
import type {Community} from '@/data/repositories/records/communities'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {CommunityCover} from '../CommunityCover'
import {communityCardHeight, nameBarHeight} from './cardSizes'

type CommunityCardProps = {
  community: Pick<Community, 'name' | 'coverUrl'>
  width: number
  onPress: () => void
}

export function CommunityCard({community: {name, coverUrl}, width, onPress}: CommunityCardProps) {
  const styles = useStyles()
  const height = communityCardHeight(width)
  const barHeight = nameBarHeight(height)

  return (
    <CustomPressable accessibilityLabel={name} onPress={onPress}>
      <View style={[styles.card, {width, minHeight: height}]}>
        <View style={[styles.cover, {height: height - barHeight}]}>
          <CommunityCover url={coverUrl} />
        </View>
        <View style={[styles.bar, {minHeight: barHeight}]}>
          <Text numberOfLines={1} style={styles.name}>
            {name}
          </Text>
        </View>
      </View>
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  card: {
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
    borderRadius: borderRadius.md,
    overflow: 'hidden',
    backgroundColor: colors.elevated,
  },
  cover: {backgroundColor: colors.elevated},
  bar: {
    flexGrow: 1,
    justifyContent: 'center',
    paddingHorizontal: spacing.xs,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
  },
  name: {...typography.caption, color: colors.primary},
}))
