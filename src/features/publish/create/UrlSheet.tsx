import {type ComponentRef, useRef} from 'react'
import {useTranslation} from 'react-i18next'
import {ScrollView, type TextInputInstance, useWindowDimensions, View} from 'react-native'
import type {ElementCreateTarget} from '@/data/repositories/records/elements'
import {createStyles} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {FittingInput} from '@/ui/inputs'
import {AppSheet, SheetGrabber, SheetHeader, SheetScrollArea, useOpeningState} from '@/ui/sheets'
import {PostOptions} from '../options/PostOptions'
import type {PostOptionsValue} from '../options/postOptionsValue'
import {changeDraft, dropDraft, openDraft, sendDraft} from './drafts'
import {toWebAddress} from './webAddress'

const HIGHEST = 0.9

type UrlSheetProps = {
  visible: boolean
  target: ElementCreateTarget
  onClose: () => void
  /** Tells whether the link has been saved. */
  onSubmit: (url: string, options: PostOptionsValue) => Promise<boolean>
}

/** An address to save. If the service refuses it, it is there again to be corrected. */
export function UrlSheet({visible, target, onClose, onSubmit}: UrlSheetProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {height} = useWindowDimensions()
  const input = useRef<TextInputInstance>(null)
  const page = useRef<ComponentRef<typeof ScrollView>>(null)
  const [{id, text, options}, setLink] = useOpeningState(visible, () => openDraft('link', target))
  const url = toWebAddress(text)

  function change(changes: {text?: string; options?: PostOptionsValue}) {
    changeDraft(id, changes)
    setLink(latest => ({...latest, ...changes}))
  }
  function close() {
    dropDraft(id)
    onClose()
  }

  return (
    <AppSheet
      visible={visible}
      onClose={close}
      label={t('cluster.newUrl')}
      scrollableRef={page}
      // With large text, a small phone has no room for all.
      contentStyle={{maxHeight: height * HIGHEST}}
      onDidPresent={() => input.current?.focus()}
    >
      <SheetGrabber />
      <View style={styles.header}>
        <SheetHeader title={t('cluster.newUrl')} onClosePress={close} />
      </View>
      <SheetScrollArea style={styles.page}>
        <ScrollView
          ref={page}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.form}
        >
          <FittingInput
            ref={input}
            value={text}
            onChangeText={typed => change({text: typed})}
            placeholder={t('cluster.urlPlaceholder')}
            accessibilityLabel={t('cluster.newUrl')}
            keyboardType="url"
            autoCapitalize="none"
            autoCorrect={false}
            style={styles.url}
          />
          <PostOptions
            inSheet
            value={options}
            onChange={changes => change({options: {...options, ...changes}})}
            onBeforeNavigate={onClose}
          />
          <Button
            fullWidth
            text={t('cluster.addUrl')}
            disabled={!url}
            onPress={() => url && void sendDraft(id, () => onSubmit(url, options))}
          />
        </ScrollView>
      </SheetScrollArea>
    </AppSheet>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  header: {paddingHorizontal: spacing.md},
  page: {flexShrink: 1},
  form: {
    gap: spacing.xl,
    paddingTop: spacing.xl,
    paddingHorizontal: spacing.md,
    paddingBottom: spacing.sm,
  },
  url: {
    ...typography.body.xl,
    width: '100%',
    paddingVertical: spacing.xs,
    paddingHorizontal: 0,
    textAlign: 'center',
    color: colors.primary,
  },
}))
