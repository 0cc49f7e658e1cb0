import type {FlashListRef} from '@shopify/flash-list'
import {useMemo, useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Pressable, Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {chosen} from '@/platform/accessibility'
import {createStyles, useTheme} from '@/platform/theme'
import {CheckIcon} from '@/ui/icons'
import {SearchInput} from '@/ui/inputs'
import {AppFlashList} from '@/ui/lists'
import {AppSheet, SheetGrabber, SheetScrollArea} from '@/ui/sheets'
import {type LabelledCountry, searchCountries} from './countrySearch'

type CountryCodeSheetProps = {
  visible: boolean
  selectedCountryCode?: string
  onSelectCountryCode: (code: string) => void
  /** After a choice as well as when the user dismisses the sheet: set `visible` to false. */
  onDismiss: () => void
}

export function CountryCodeSheet({
  visible,
  selectedCountryCode,
  onSelectCountryCode,
  onDismiss,
}: CountryCodeSheetProps) {
  const {t, i18n} = useTranslation()
  const styles = useStyles()
  const {bottom} = useSafeAreaInsets()
  const list = useRef<FlashListRef<LabelledCountry>>(null)
  const [search, setSearch] = useState('')
  const countries = useMemo(() => searchCountries(search, i18n.language), [search, i18n.language])

  function close() {
    setSearch('')
    onDismiss()
  }

  function choose(code: string) {
    onSelectCountryCode(code)
    close()
  }

  return (
    <AppSheet
      visible={visible}
      onClose={close}
      label={t('settings.country')}
      detents={DETENTS}
      scrollable
      scrollableRef={list}
      bottomInset={false}
    >
      <SheetGrabber style={styles.grabber} />
      <SearchInput value={search} onChangeText={setSearch} style={styles.search} />
      <SheetScrollArea style={styles.list}>
        <AppFlashList
          ref={list}
          data={countries}
          extraData={selectedCountryCode}
          keyExtractor={({country}) => country.code}
          renderItem={({item}) => (
            <CountryRow
              {...item}
              isSelected={item.country.code === selectedCountryCode}
              onPress={choose}
            />
          )}
          ItemSeparatorComponent={Gap}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={{paddingBottom: bottom}}
        />
      </SheetScrollArea>
    </AppSheet>
  )
}

type CountryRowProps = LabelledCountry & {isSelected: boolean; onPress: (code: string) => void}

function CountryRow({country, label, isSelected, onPress}: CountryRowProps) {
  const {colors} = useTheme()
  const styles = useStyles()

  return (
    <Pressable
      role="button"
      accessibilityLabel={label}
      {...chosen(isSelected)}
      onPress={() => onPress(country.code)}
      style={styles.row}
    >
      <View style={styles.names}>
        <Text style={styles.name}>{label}</Text>
        <Text style={styles.phoneCode}>{country.phoneCode}</Text>
      </View>
      {isSelected && <CheckIcon size={18} color={colors.primary} />}
    </Pressable>
  )
}

function Gap() {
  return <View style={useStyles().gap} />
}

const DETENTS = [0.8, 1]

const useStyles = createStyles(({colors, spacing, typography}) => ({
  grabber: {marginTop: 0, marginBottom: spacing.md},
  search: {marginHorizontal: spacing.md, marginBottom: spacing.md},
  list: {flex: 1},
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.xxs,
  },
  names: {flexShrink: 1, gap: spacing.xxs},
  name: {...typography.largePlus, color: colors.primary},
  phoneCode: {...typography.regular, color: colors.tertiary},
  gap: {height: spacing.md},
}))
