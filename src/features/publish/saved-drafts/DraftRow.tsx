import type {Ref} from 'react'
import {useTranslation} from 'react-i18next'
import {Pressable, type PressableInstance, Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {ALargeIcon, CloseIcon, LinkIcon} from '@/ui/icons'
import {EditedThumb} from '../editor/EditedThumb'
import type {SavedDraft} from './savedDrafts'
import {titleOf} from './titleOf'

const THUMB = 64

type DraftRowProps = {
  draft: SavedDraft
  onPress: () => void
  deleteButton: Ref<PressableInstance>
  onDelete: () => void
}

export function DraftRow({draft, onPress, deleteButton, onDelete}: DraftRowProps) {
  const {t, i18n} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const title = titleOf(draft) || t('publish.drafts.untitled')
  const savedAt = new Date(draft.savedAt).toLocaleString(i18n.language)

  return (
    <View style={styles.row}>
      <CustomPressable
        accessibilityLabel={`${title}, ${savedAt}`}
        targetScale={0.98}
        onPress={onPress}
        style={styles.draft}
      >
        <View style={styles.thumb}>
          <Thumb draft={draft} />
        </View>
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          <Text style={styles.time}>{savedAt}</Text>
        </View>
      </CustomPressable>
      <Pressable
        ref={deleteButton}
        role="button"
        accessibilityLabel={t('cluster.delete')}
        hitSlop={8}
        onPress={onDelete}
        style={styles.delete}
      >
        <CloseIcon size={18} color={colors.tertiary} />
      </Pressable>
    </View>
  )
}

function Thumb({draft: {kind, media}}: {draft: SavedDraft}) {
  const {colors} = useTheme()
  const [first] = media
  if (kind === 'media' && first) return <EditedThumb media={first} size={THUMB} />
  const Icon = kind === 'link' ? LinkIcon : ALargeIcon
  return <Icon size={24} color={colors.tertiary} />
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  row: {flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing.md},
  draft: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.xs,
  },
  thumb: {
    width: THUMB,
    height: THUMB,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: borderRadius.sm,
    backgroundColor: colors.elevated,
  },
  texts: {flex: 1, gap: spacing.xxs},
  title: {...typography.regularPlus, color: colors.primary},
  time: {...typography.caption, color: colors.tertiary},
  delete: {padding: spacing.xs},
}))
