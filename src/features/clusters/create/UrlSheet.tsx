import {useRef} from 'react'
import {useTranslation} from 'react-i18next'
import {TextInput, type TextInputInstance, View} from 'react-native'
import {DEFAULT_POST_OPTIONS, PostOptions, type PostOptionsValue} from '@/features/publish'
import {createStyles} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {useInputColors} from '@/ui/inputs'
import {SheetFrame, useOpeningState} from '@/ui/sheets'
import {CreateSheetHeader} from './CreateSheetHeader'
import {toWebAddress} from './webAddress'

type UrlSheetProps = {
  visible: boolean
  onClose: () => void
  onSubmit: (url: string, options: PostOptionsValue) => void
}

export function UrlSheet({visible, onClose, onSubmit}: UrlSheetProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const inputColors = useInputColors()
  const input = useRef<TextInputInstance>(null)
  const [text, setText] = useOpeningState(visible, () => '')
  const [options, setOptions] = useOpeningState(visible, () => DEFAULT_POST_OPTIONS)
  const url = toWebAddress(text)

  return (
    <SheetFrame
      visible={visible}
      onClose={onClose}
      label={t('cluster.newUrl')}
      onDidPresent={() => input.current?.focus()}
    >
      <View style={styles.form}>
        <CreateSheetHeader title={t('cluster.newUrl')} onClosePress={onClose} />
        <TextInput
          {...inputColors}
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
      </View>
    </SheetFrame>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  form: {gap: spacing.xl, paddingHorizontal: spacing.md},
  url: {
    ...typography.body.xl,
    width: '100%',
    paddingVertical: spacing.xs,
    paddingHorizontal: 0,
    textAlign: 'center',
    color: colors.primary,
  },
}))
