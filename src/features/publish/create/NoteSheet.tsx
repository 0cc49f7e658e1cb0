import {type ComponentRef, Suspense, useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {ScrollView, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ElementCreateTarget} from '@/data/repositories/records/elements'
import {lazyComponent} from '@/platform/lazyComponent'
import {createStyles, useTheme} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {useToastStore} from '@/ui/feedback'
import {AppSheet, SheetGrabber, SheetHeader, SheetScrollArea, useOpeningState} from '@/ui/sheets'
import {PostOptions} from '../options/PostOptions'
import type {PostOptionsValue} from '../options/postOptionsValue'
import {convertSupportedHtmlToMarkdown} from './convertSupportedHtmlToMarkdown'
import {changeDraft, openDraft, sendDraft} from './drafts'

const EDITOR_SHARE = 0.3
const HIGHEST = 0.9
// In browsers, the editor makes up a seventh of the app.
const NoteEditor = lazyComponent(async () => (await import('./NoteEditor')).NoteEditor)

type NoteSheetProps = {
  visible: boolean
  target: ElementCreateTarget
  onClose: () => void
  /** Tells whether the note has been saved. */
  onSubmit: (markdown: string, options: PostOptionsValue) => Promise<boolean>
}

export function NoteSheet({visible, target, onClose, onSubmit}: NoteSheetProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {spacing} = useTheme()
  const {bottom} = useSafeAreaInsets()
  const {height} = useWindowDimensions()
  const editorHeight = height * EDITOR_SHARE
  const [footerHeight, setFooterHeight] = useState(0)
  const page = useRef<ComponentRef<typeof ScrollView>>(null)
  const [note, setNote] = useOpeningState(visible, () => {
    const {id, text: html, options} = openDraft('note', target)
    return {id, html, options, isEmpty: !convertSupportedHtmlToMarkdown(html)}
  })

  const submit = () =>
    void sendDraft(note.id, async ({text, options}) => {
      const markdown = convertSupportedHtmlToMarkdown(text)
      if (markdown) return onSubmit(markdown, options)
      useToastStore.getState().showError({text: t('toast.createElementFailed')})
      return false
    })

  return (
    <AppSheet
      visible={visible}
      onClose={onClose}
      label={t('cluster.newNote')}
      bottomInset={false}
      scrollableRef={page}
      // With large text, a small phone has no room for all.
      contentStyle={{maxHeight: height * HIGHEST - footerHeight}}
      // Stays above the keyboard, which covers the system's bar.
      footerOptions={{position: 'absolute', keyboardOffset: -bottom}}
      footer={
        <View
          onLayout={event => setFooterHeight(event.nativeEvent.layout.height)}
          style={[styles.footer, {paddingBottom: bottom + spacing.sm}]}
        >
          <Button fullWidth text={t('cluster.addNote')} disabled={note.isEmpty} onPress={submit} />
        </View>
      }
    >
      <SheetGrabber />
      <SheetScrollArea style={styles.page}>
        <ScrollView
          ref={page}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.form}
        >
          <SheetHeader title={t('cluster.newNote')} onClosePress={onClose} />
          <Suspense fallback={<View style={{height: editorHeight}} />}>
            <NoteEditor
              initialHtml={note.html}
              height={editorHeight}
              onChangeText={text => {
                const isEmpty = !text.trim()
                setNote(latest => (latest.isEmpty === isEmpty ? latest : {...latest, isEmpty}))
              }}
              onChangeHtml={html => {
                const isBlank = !convertSupportedHtmlToMarkdown(html)
                changeDraft(note.id, {text: isBlank ? '' : html})
              }}
            />
          </Suspense>
          <PostOptions
            inSheet
            value={note.options}
            onBeforeNavigate={onClose}
            onChange={changes => {
              const options = {...note.options, ...changes}
              changeDraft(note.id, {options})
              setNote(latest => ({...latest, options}))
            }}
          />
        </ScrollView>
      </SheetScrollArea>
    </AppSheet>
  )
}

const useStyles = createStyles(({colors, spacing}) => ({
  page: {flexShrink: 1},
  form: {gap: spacing.md, paddingHorizontal: spacing.md, paddingBottom: spacing.md},
  footer: {
    paddingTop: spacing.xs,
    paddingHorizontal: spacing.md,
    backgroundColor: colors.sheetBackground,
  },
}))
