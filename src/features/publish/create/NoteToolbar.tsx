import type {ComponentType} from 'react'
import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import type {EnrichedTextInputInstance, OnChangeStateEvent} from 'react-native-enriched-html'
import {pressed} from '@/platform/accessibility'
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
  style: 'h1' | 'h2' | 'bold' | 'italic' | 'unorderedList' | 'underline'
  Icon: ComponentType<IconProps>
  toggle: (editor: EnrichedTextInputInstance) => void
}

const NOTE_TOOLBAR_OPTIONS: readonly NoteToolbarOption[] = [
  {style: 'h1', Icon: Heading1Icon, toggle: editor => editor.toggleH1()},
  {style: 'h2', Icon: Heading2Icon, toggle: editor => editor.toggleH2()},
  {style: 'bold', Icon: BoldIcon, toggle: editor => editor.toggleBold()},
  {style: 'italic', Icon: ItalicIcon, toggle: editor => editor.toggleItalic()},
  {style: 'unorderedList', Icon: ListIcon, toggle: editor => editor.toggleUnorderedList()},
  {style: 'underline', Icon: UnderlineIcon, toggle: editor => editor.toggleUnderline()},
]

export type NoteStyles = Partial<Pick<OnChangeStateEvent, NoteToolbarOption['style']>>

type NoteToolbarProps = {
  /** Of the text at the cursor. */
  styles: NoteStyles
  onToggle: (toggle: NoteToolbarOption['toggle']) => void
}

export function NoteToolbar({styles: noteStyles, onToggle}: NoteToolbarProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()

  return (
    <View role="toolbar" style={styles.bar}>
      {NOTE_TOOLBAR_OPTIONS.map(({style, Icon, toggle}, index) => {
        const {isActive = false, isBlocking = false} = noteStyles[style] ?? {}
        return (
          <CustomPressable
            key={style}
            accessibilityLabel={t(`a11y.noteStyles.${style}`)}
            {...pressed(isActive)}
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
