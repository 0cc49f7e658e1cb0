import {useTranslation} from 'react-i18next'
import {Text, useWindowDimensions, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {Button, CustomPressable} from '@/ui/buttons'
import {VerifiedBadgeIcon} from '@/ui/icons'
import {useLargeText} from '@/ui/layout'
import {ACTION_CONTAINER_WIDTH_RATIO} from '@/ui/people'
import {ActivityDescription} from './ActivityDescription'
import type {ActivityEntry} from './activityEntry'
import {ActivityLeading} from './ActivityLeading'
import {ActivityThumbnail} from './ActivityThumbnail'

type ActivityRowProps = {
  entry: ActivityEntry
  isFollowed: boolean
  onPress: () => void
  onToggleFollow: () => void
}

export function ActivityRow({entry, isFollowed, onPress, onToggleFollow}: ActivityRowProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const {width} = useWindowDimensions()
  const isLarge = useLargeText()
  const {username, isVerified, description, action, pressTarget} = entry
  // Beside large texts, the button's own would be too small to read.
  const isStacked = isLarge && action !== undefined
  const activity = entry.kind === 'suggestion' ? null : entry
  const title = activity?.title ? t(activity.title.key, activity.title.params ?? {}) : username
  const followText = action === 'followBack' ? 'activity.followBack' : 'common.follow'
  const actionText = t(isFollowed ? 'common.following' : followText)

  return (
    <View style={[styles.row, isStacked && styles.stack]}>
      <CustomPressable
        accessibilityLabel={`${title}, ${t(description.key, description.params ?? {})}`}
        disabled={pressTarget === 'none'}
        onPress={onPress}
        style={[styles.main, isStacked && styles.stacked]}
      >
        <ActivityLeading entry={entry} />
        <View style={styles.lines}>
          <View style={[styles.titleLine, isLarge && styles.wrapped]}>
            <Text numberOfLines={1} style={styles.title}>
              {title}
            </Text>
            {isVerified ? <VerifiedBadgeIcon size={16} color={colors.tertiary} /> : null}
            {activity?.timeAgo ? (
              <Text numberOfLines={1} style={styles.time}>
                {isLarge ? activity.timeAgo : `· ${activity.timeAgo}`}
              </Text>
            ) : null}
          </View>
          <ActivityDescription entry={entry} />
        </View>
      </CustomPressable>
      {action ? (
        <View
          style={isStacked ? styles.stackedAction : {width: width * ACTION_CONTAINER_WIDTH_RATIO}}
        >
          <Button
            size="small"
            fullWidth
            variant={isFollowed ? 'secondary' : 'primary'}
            text={actionText}
            accessibilityLabel={`${actionText}, ${title}`}
            onPress={onToggleFollow}
          />
        </View>
      ) : activity?.preview ? (
        <ActivityThumbnail activity={activity} />
      ) : null}
    </View>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.md,
  },
  main: {flex: 1, minWidth: 0, flexDirection: 'row', alignItems: 'center', gap: spacing.sm},
  stack: {flexDirection: 'column', alignItems: 'stretch'},
  stacked: {flexGrow: 0, flexBasis: 'auto'},
  // In line with the texts, which have an avatar beside them.
  stackedAction: {marginLeft: 40 + spacing.sm},
  lines: {flex: 1, minWidth: 0, gap: 2},
  titleLine: {flexDirection: 'row', alignItems: 'center', columnGap: spacing.xxs},
  wrapped: {flexWrap: 'wrap', columnGap: spacing.xs},
  title: {...typography.regularPlus, flexShrink: 1, color: colors.primary},
  time: {...typography.regular, color: colors.tertiary},
}))
