import {useLayoutEffect, useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {EnrichedTextInput, type EnrichedTextInputInstance} from 'react-native-enriched-html'
import {useTheme} from '@/platform/theme'
import {useInputColors} from '@/ui/inputs'
import {convertSupportedHtmlToMarkdown} from './convertSupportedHtmlToMarkdown'
import {type NoteStyles, NoteToolbar} from './NoteToolbar'
import {useNoteTextScale} from './useNoteTextScale'
import {withRareCharacters} from './withRareCharacters'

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
  const {colors, typography} = useTheme()
  const textScale = useNoteTextScale()
  const {placeholderTextColor, cursorColor, selectionColor} = useInputColors()
  const editor = useRef<EnrichedTextInputInstance>(null)
  const [noteStyles, setNoteStyles] = useState<NoteStyles>({})
  // Another value would begin the editor anew.
  const [defaultValue] = useState(initialHtml)
  const plainText = useRef(convertSupportedHtmlToMarkdown(initialHtml))

  return (
    <>
      <EnrichedTextInput
        ref={editor}
        autoFocus
        accessibilityLabel={t('cluster.newNote')}
        defaultValue={defaultValue}
        placeholder={t('cluster.notePlaceholder')}
        placeholderTextColor={placeholderTextColor}
        cursorColor={cursorColor}
        selectionColor={selectionColor}
        // Comes before the HTML of the same change.
        onChangeText={({nativeEvent}) => {
          plainText.current = nativeEvent.value
          onChangeText(nativeEvent.value)
        }}
        onChangeHtml={({nativeEvent}) =>
          onChangeHtml(withRareCharacters(nativeEvent.value, plainText.current))
        }
        onChangeState={({nativeEvent}) => setNoteStyles(nativeEvent)}
        // Notes know no numbered lists and no links.
        textShortcuts={TEXT_SHORTCUTS}
        linkRegex={null}
        htmlStyle={{
          h1: {fontSize: 20 * textScale, bold: true},
          h2: {fontSize: 18 * textScale, bold: true},
        }}
        style={{
          fontFamily: typography.large.fontFamily,
          fontSize: typography.large.fontSize * textScale,
          lineHeight: 24 * textScale,
          color: colors.primary,
          height,
        }}
      />
      <NoteToolbar
        styles={noteStyles}
        onToggle={toggle => editor.current && toggle(editor.current)}
      />
    </>
  )
}

const TEXT_SHORTCUTS = [{trigger: '- ', style: 'unordered_list'} as const]
