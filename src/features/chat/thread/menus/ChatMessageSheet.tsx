import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {CHAT_REACTIONS} from '@/data/repositories/records/chat'
import {chosen} from '@/platform/accessibility'
import {createStyles} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {FittedSheet, SheetMenu, type SheetMenuItem, useActAfterClose} from '@/ui/sheets'

type ChatMessageSheetProps = {
  visible: boolean
  onClose: () => void
  showReactions: boolean
  /** With which the user has reacted already. */
  reactedEmojis: readonly string[]
  onReact: (emoji: string) => void
  groups: readonly (readonly SheetMenuItem[])[]
}

/** What can be done with a message. It is done once the sheet has gone. */
export function ChatMessageSheet({
  visible,
  onClose,
  showReactions,
  reactedEmojis,
  onReact,
  groups,
}: ChatMessageSheetProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const closeAndThen = useActAfterClose(visible, onClose)

  return (
    <FittedSheet visible={visible} onClose={onClose} label={t('a11y.menu')}>
      {showReactions && (
        <View style={styles.reactions}>
          {CHAT_REACTIONS.map(emoji => {
            const isReacted = reactedEmojis.includes(emoji)
            return (
              <CustomPressable
                key={emoji}
                accessibilityLabel={emoji}
                {...chosen(isReacted)}
                onPress={() => closeAndThen(() => onReact(emoji))}
                style={[styles.reaction, isReacted && styles.reacted]}
              >
                {/* It is a picture, and large enough for everybody. */}
                <Text allowFontScaling={false} style={styles.emoji}>
                  {emoji}
                </Text>
              </CustomPressable>
            )
          })}
        </View>
      )}
      <SheetMenu groups={groups} closeAndThen={closeAndThen} />
    </FittedSheet>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing}) => ({
  reactions: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginHorizontal: spacing.sm,
    marginBottom: spacing.sm,
    padding: spacing.xs,
    borderRadius: borderRadius.xl,
    backgroundColor: colors.sheetElevated,
  },
  reaction: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.full,
  },
  reacted: {backgroundColor: colors.surfaceBorder},
  emoji: {fontSize: 24, lineHeight: 32, color: colors.primary},
}))
