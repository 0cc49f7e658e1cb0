import type {ReactNode} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {repositories} from '@/data/repositories/repositories'
import {ELEMENT_URL_BASE} from '@/platform/outside/webLinks'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {formatCompactCount} from '@/ui/elements'
import {shareLink} from '@/ui/feedback'
import {BookmarkIcon, CommentIcon, ShareIcon} from '@/ui/icons'

const ICON_SIZE = 24

type PostActionsProps = {
  /** The one in view. */
  element: ElementTileItem
  page: number
  pageCount: number
  commentCount: number
  saveCount: number
  onComments: (element: ElementTileItem) => void
  onSave: (element: ElementTileItem) => void
}

export function PostActions({
  element,
  page,
  pageCount,
  commentCount,
  saveCount,
  onComments,
  onSave,
}: PostActionsProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const save = t('community.card.save')
  return (
    <View style={styles.row}>
      <Action label={t('community.card.comment')} onPress={() => onComments(element)}>
        <CommentIcon size={ICON_SIZE} color={colors.primary} />
        <Count count={commentCount} />
      </Action>
      <Action label={t('community.card.share')} onPress={() => share(element)}>
        <ShareIcon size={ICON_SIZE} color={colors.primary} />
      </Action>
      <View style={styles.dots}>
        {pageCount > 1 &&
          Array.from({length: pageCount}, (_, index) => (
            <View key={index} style={[styles.dot, index === page && styles.litDot]} />
          ))}
      </View>
      <Action
        label={saveCount > 0 ? `${save}, ${formatCompactCount(saveCount)}` : save}
        onPress={() => onSave(element)}
      >
        <Count count={saveCount} />
        <BookmarkIcon size={ICON_SIZE} color={colors.primary} />
      </Action>
    </View>
  )
}

/** Who closes the phone's sheet needs no message about it. */
function share({id, slateId}: ElementTileItem) {
  shareLink(ELEMENT_URL_BASE + id).catch(() => {})
  repositories.element
    .recordEvent({elementId: id, eventType: 'ELEMENT_SHARED', slateId})
    .catch(() => {})
}

type ActionProps = {label: string; onPress: () => void; children: ReactNode}

function Action({label, onPress, children}: ActionProps) {
  const styles = useStyles()
  return (
    <CustomPressable accessibilityLabel={label} hitSlop={6} onPress={onPress} style={styles.action}>
      {children}
    </CustomPressable>
  )
}

function Count({count}: {count: number}) {
  const styles = useStyles()
  return count > 0 ? <Text style={styles.count}>{formatCompactCount(count)}</Text> : null
}

const DOT_SIZE = 6

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingHorizontal: spacing.sm,
  },
  action: {flexDirection: 'row', alignItems: 'center', gap: spacing.xxs},
  count: {...typography.regular, color: colors.primary},
  dots: {flex: 1, flexDirection: 'row', justifyContent: 'center', gap: 4, overflow: 'hidden'},
  dot: {
    width: DOT_SIZE,
    height: DOT_SIZE,
    // Twenty of them are more than a small phone has room for.
    flexShrink: 1,
    borderRadius: DOT_SIZE / 2,
    backgroundColor: colors.disabled,
  },
  litDot: {backgroundColor: colors.primary},
}))
