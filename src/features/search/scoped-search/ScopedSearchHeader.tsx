import {useTranslation} from 'react-i18next'
import {TextInput, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ImageSource} from '@/data/repositories/records/images'
import {createStyles, useTheme} from '@/platform/theme'
import {IconButton} from '@/ui/buttons'
import {ChevronLeftIcon} from '@/ui/icons'
import {SEARCH_INPUT_HEIGHT, useInputColors} from '@/ui/inputs'
import {HEADER_CONTENT_HEIGHT, HEADER_HORIZONTAL_INSET} from '@/ui/layout'
import {SearchBarCancelSlot} from './SearchBarCancelSlot'
import {SearchPill} from './SearchPill'

type ScopedSearchHeaderProps = {
  name: string
  badgeImage: ImageSource | null
  text: string
  onChangeText: (text: string) => void
  onSubmit: () => void
  onBack: () => void
  onCancel: () => void
}

export function ScopedSearchHeader({
  name,
  badgeImage,
  text,
  onChangeText,
  onSubmit,
  onBack,
  onCancel,
}: ScopedSearchHeaderProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const {top} = useSafeAreaInsets()
  const inputColors = useInputColors()

  return (
    <View style={[styles.header, {paddingTop: top}]}>
      <View style={styles.row}>
        <IconButton
          accessibilityLabel={t('common.back')}
          Icon={<ChevronLeftIcon size={24} color={colors.primary} />}
          onPress={onBack}
        />
        <View style={styles.bar}>
          <SearchPill avatar={badgeImage} name={name} />
          <TextInput
            {...inputColors}
            autoFocus
            value={text}
            onChangeText={onChangeText}
            onSubmitEditing={onSubmit}
            placeholder={t('common.search')}
            accessibilityLabel={`${t('common.search')}, ${name}`}
            autoCapitalize="none"
            autoCorrect={false}
            returnKeyType="search"
            enterKeyHint="search"
            style={styles.input}
          />
        </View>
        <SearchBarCancelSlot active label={t('common.cancel')} onPress={onCancel} />
      </View>
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, typography}) => ({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 101,
    backgroundColor: colors.background,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEADER_CONTENT_HEIGHT,
    paddingHorizontal: HEADER_HORIZONTAL_INSET,
  },
  bar: {
    flex: 1,
    minWidth: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 7,
    height: SEARCH_INPUT_HEIGHT,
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
