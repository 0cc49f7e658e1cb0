import type {ComponentType} from 'react'
import {View} from 'react-native'
import type {EnrichedTextInputInstance, OnChangeStateEvent} from 'react-native-enriched-html'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {
  BoldIcon,
  Heading1Icon,
  Heading2Icon,
  type IconProps,
  ItalicIcon,
  ListIcon,
  UnderlineIcon,
} from '@/ui/icons'

type NoteToolbarOption = {
  /** What screen readers say. */
  name: string
  style: 'h1' | 'h2' | 'bold' | 'italic' | 'unorderedList' | 'underline'
  Icon: ComponentType<IconProps>
  toggle: (editor: EnrichedTextInputInstance) => void
}

const NOTE_TOOLBAR_OPTIONS: readonly NoteToolbarOption[] = [
  {name: 'Heading 1', style: 'h1', Icon: Heading1Icon, toggle: editor => editor.toggleH1()},
  {name: 'Heading 2', style: 'h2', Icon: Heading2Icon, toggle: editor => editor.toggleH2()},
  {name: 'Bold', style: 'bold', Icon: BoldIcon, toggle: editor => editor.toggleBold()},
  {name: 'Italic', style: 'italic', Icon: ItalicIcon, toggle: editor => editor.toggleItalic()},
  {
    name: 'Bullet list',
    style: 'unorderedList',
    Icon: ListIcon,
    toggle: editor => editor.toggleUnorderedList(),
  },
  {
    name: 'Underline',
    style: 'underline',
    Icon: UnderlineIcon,
    toggle: editor => editor.toggleUnderline(),
  },
]

export type NoteStyles = Partial<Pick<OnChangeStateEvent, NoteToolbarOption['style']>>

type NoteToolbarProps = {
  /** Of the text at the cursor. */
  styles: NoteStyles
  onToggle: (toggle: NoteToolbarOption['toggle']) => void
}

export function NoteToolbar({styles: noteStyles, onToggle}: NoteToolbarProps) {
  const {colors} = useTheme()
  const styles = useStyles()

  return (
    <View role="toolbar" style={styles.bar}>
      {NOTE_TOOLBAR_OPTIONS.map(({name, style, Icon, toggle}, index) => {
        const {isActive = false, isBlocking = false} = noteStyles[style] ?? {}
        return (
          <CustomPressable
            key={style}
            role="button"
            accessibilityLabel={name}
            aria-selected={isActive}
            disabled={isBlocking}
            onPress={() => onToggle(toggle)}
            style={[styles.button, index > 0 && styles.next, isActive && styles.active]}
          >
            <View style={isBlocking && styles.blocked}>
              <Icon
                size={16}
                color={isActive ? colors.inverted : `${colors.primary}${isBlocking ? '80' : ''}`}
              />
            </View>
          </CustomPressable>
        )
      })}
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors}) => ({
  bar: {
    height: 46,
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: borderRadius.full,
    backgroundColor: colors.sheetElevated,
  },
  button: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  next: {borderLeftWidth: 1, borderColor: colors.surfaceBorder},
  active: {backgroundColor: colors.primary},
  blocked: {opacity: 0.5},
}))
