import type {Ref} from 'react'
import {useTranslation} from 'react-i18next'
import {type TextInputInstance, type TextInputProps, View} from 'react-native'
import type {ImageSource} from '@/data/repositories/records/images'
import {createStyles} from '@/platform/theme'
import {FittingInput, SEARCH_BAR_HEIGHT} from '@/ui/inputs'
import {SearchPill} from './SearchPill'

type ScopedSearchFieldProps = Pick<
  TextInputProps,
  'value' | 'onChangeText' | 'onSubmitEditing' | 'submitBehavior' | 'onFocus'
> & {
  avatar: ImageSource | null
  name: string
  /** Chooses the picture that stands in for a missing avatar. */
  seed?: string
  inputRef?: Ref<TextInputInstance>
}

/** A search field that says what is being searched, and is ready to be typed into. */
export function ScopedSearchField({
  avatar,
  name,
  seed,
  inputRef,
  ...inputProps
}: ScopedSearchFieldProps) {
  const {t} = useTranslation()
  const styles = useStyles()

  return (
    <View style={styles.bar}>
      <SearchPill avatar={avatar} name={name} seed={seed} />
      <FittingInput
        {...inputProps}
        ref={inputRef}
        autoFocus
        placeholder={t('common.search')}
        accessibilityLabel={[t('common.search'), name].filter(Boolean).join(', ')}
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="search"
        enterKeyHint="search"
        style={styles.input}
      />
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, typography}) => ({
  bar: {
    flex: 1,
    minWidth: 0,
    height: SEARCH_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    paddingLeft: 7,
    borderRadius: borderRadius.full,
    overflow: 'hidden',
    backgroundColor: colors.elevated,
  },
  input: {
    ...typography.regularPlus,
    flex: 1,
    alignSelf: 'stretch',
    minWidth: 0,
    padding: 0,
    textAlignVertical: 'center',
    color: colors.primary,
  },
}))
