import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ImageSource} from '@/data/repositories/records/images'
import {createStyles, useTheme} from '@/platform/theme'
import {IconButton} from '@/ui/buttons'
import {ChevronLeftIcon} from '@/ui/icons'
import {SEARCH_INPUT_HEIGHT} from '@/ui/inputs'
import {HEADER_CONTENT_HEIGHT, HEADER_HORIZONTAL_INSET} from '@/ui/layout'
import {ScopedSearchField} from './ScopedSearchField'
import {SearchBarCancelSlot} from './SearchBarCancelSlot'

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

  return (
    <View style={[styles.header, {paddingTop: top}]}>
      <View style={styles.row}>
        <IconButton
          accessibilityLabel={t('common.back')}
          Icon={<ChevronLeftIcon size={24} color={colors.primary} />}
          onPress={onBack}
        />
        <ScopedSearchField
          avatar={badgeImage}
          name={name}
          height={SEARCH_INPUT_HEIGHT}
          value={text}
          onChangeText={onChangeText}
          onSubmitEditing={onSubmit}
        />
        <SearchBarCancelSlot active label={t('common.cancel')} onPress={onCancel} />
      </View>
    </View>
  )
}

const useStyles = createStyles(({colors}) => ({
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
}))
