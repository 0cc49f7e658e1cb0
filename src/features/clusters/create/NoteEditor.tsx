import {useLayoutEffect, useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {EnrichedTextInput, type EnrichedTextInputInstance} from 'react-native-enriched-html'
import {createStyles, useTheme} from '@/platform/theme'
import {useInputColors} from '@/ui/inputs'
import {type NoteStyles, NoteToolbar} from './NoteToolbar'

type NoteEditorProps = {
  initialHtml: string
  height: number
  onChangeText: (text: string) => void
  onChangeHtml: (html: string) => void
}

export function NoteEditor(props: NoteEditorProps) {
  const [isMounted, setMounted] = useState(false)
  // Browsers' editor dies unless it is at work a millisecond after it was drawn. Only updates from
  // such an effect are never torn apart.
  // oxlint-disable-next-line react/set-state-in-effect -- that is the point
  useLayoutEffect(() => setMounted(true), [])
  return isMounted ? <Editor {...props} /> : <View style={{height: props.height}} />
}

function Editor({initialHtml, height, onChangeText, onChangeHtml}: NoteEditorProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  const {placeholderTextColor, cursorColor, selectionColor} = useInputColors()
  const editor = useRef<EnrichedTextInputInstance>(null)
  const [noteStyles, setNoteStyles] = useState<NoteStyles>({})
  // Another value would begin the editor anew.
  const [defaultValue] = useState(initialHtml)

  return (
    <>
      <EnrichedTextInput
        ref={editor}
        autoFocus
        defaultValue={defaultValue}
        placeholder={t('cluster.notePlaceholder')}
        placeholderTextColor={placeholderTextColor}
        cursorColor={cursorColor}
        selectionColor={selectionColor}
        onChangeText={({nativeEvent}) => onChangeText(nativeEvent.value)}
        onChangeHtml={({nativeEvent}) => onChangeHtml(nativeEvent.value)}
        onChangeState={({nativeEvent}) => setNoteStyles(nativeEvent)}
        // Notes know no numbered lists and no links.
        textShortcuts={TEXT_SHORTCUTS}
        linkRegex={null}
        htmlStyle={HTML_STYLE}
        style={{...styles.editor, color: colors.primary, height}}
      />
      <NoteToolbar
        styles={noteStyles}
        onToggle={toggle => editor.current && toggle(editor.current)}
      />
    </>
  )
}

const TEXT_SHORTCUTS = [{trigger: '- ', style: 'unordered_list'} as const]
const HTML_STYLE = {h1: {fontSize: 20, bold: true}, h2: {fontSize: 18, bold: true}}

const useStyles = createStyles(({typography}) => ({
  editor: {
    fontFamily: typography.large.fontFamily,
    fontSize: typography.large.fontSize,
    lineHeight: 24,
  },
}))
