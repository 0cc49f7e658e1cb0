import {type ComponentRef, useRef} from 'react'
import {useTranslation} from 'react-i18next'
import {ScrollView, type TextInputInstance, useWindowDimensions, View} from 'react-native'
import {DEFAULT_POST_OPTIONS, PostOptions, type PostOptionsValue} from '@/features/publish'
import {createStyles} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {FittingInput} from '@/ui/inputs'
import {AppSheet, SheetGrabber, SheetScrollArea, useOpeningState} from '@/ui/sheets'
import {CreateSheetHeader} from './CreateSheetHeader'
import {toWebAddress} from './webAddress'

const HIGHEST = 0.9

type UrlSheetProps = {
  visible: boolean
  onClose: () => void
  onSubmit: (url: string, options: PostOptionsValue) => void
}

export function UrlSheet({visible, onClose, onSubmit}: UrlSheetProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {height} = useWindowDimensions()
  const input = useRef<TextInputInstance>(null)
  const page = useRef<ComponentRef<typeof ScrollView>>(null)
  const [text, setText] = useOpeningState(visible, () => '')
  const [options, setOptions] = useOpeningState(visible, () => DEFAULT_POST_OPTIONS)
  const url = toWebAddress(text)

  return (
    <AppSheet
      visible={visible}
      onClose={onClose}
      label={t('cluster.newUrl')}
      scrollableRef={page}
      // With large text, a small phone has no room for all.
      contentStyle={{maxHeight: height * HIGHEST}}
      onDidPresent={() => input.current?.focus()}
    >
      <SheetGrabber style={styles.grabber} />
      <View style={styles.header}>
        <CreateSheetHeader title={t('cluster.newUrl')} onClosePress={onClose} />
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
            onChangeText={setText}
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
            onChange={changes => setOptions({...options, ...changes})}
            onBeforeNavigate={onClose}
          />
          <Button
            fullWidth
            text={t('cluster.addUrl')}
            disabled={!url}
            onPress={() => url && onSubmit(url, options)}
          />
        </ScrollView>
      </SheetScrollArea>
    </AppSheet>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  grabber: {marginTop: spacing.xs, marginBottom: spacing.sm},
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
