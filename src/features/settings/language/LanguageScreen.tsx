import {type Ref, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {type PressableInstance, ScrollView, StyleSheet, Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {chosen} from '@/platform/accessibility'
import {setPreferredLanguage} from '@/platform/localisation'
import type {ScreenProps} from '@/platform/pages/navigation'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {ArrivingView, ScreenHeader} from '@/ui/chrome'
import {CheckIcon} from '@/ui/icons'
import {readFirst} from '@/ui/top-layer'
import {languageOf, LANGUAGES} from './languages'

export function LanguageScreen({navigation}: ScreenProps<'Language'>) {
  const {t, i18n} = useTranslation()
  const styles = useStyles()
  const {spacing} = useTheme()
  const {bottom} = useSafeAreaInsets()
  const current = languageOf(i18n.language)
  const [hasChosen, setHasChosen] = useState(false)
  useHideDynamicBar()

  async function speak(code: string) {
    setHasChosen(true)
    await i18n.changeLanguage(code)
    setPreferredLanguage(code)
  }

  return (
    <View style={styles.screen}>
      <ScreenHeader title={t('settings.language')} onBack={() => navigation.goBack()} />
      <ScrollView
        contentContainerStyle={[styles.lists, {paddingBottom: bottom + spacing.md}]}
        showsVerticalScrollIndicator={false}
      >
        <View style={styles.list}>
          <LanguageRow
            key={current.code}
            // The chosen row has moved here.
            ref={hasChosen ? readFirst : null}
            native={current.native}
            isSelected
            onPress={() => speak(current.code)}
          />
        </View>
        <Text role="heading" style={styles.heading}>
          {t('settings.other')}
        </Text>
        {/* The second of two quick taps would choose what has come, or moved, under the finger. */}
        <ArrivingView key={current.code} style={styles.list}>
          {LANGUAGES.filter(language => language !== current).map((language, index) => (
            <View key={language.code} style={index > 0 && styles.divided}>
              <LanguageRow {...language} onPress={() => speak(language.code)} />
            </View>
          ))}
        </ArrivingView>
      </ScrollView>
    </View>
  )
}

type LanguageRowProps = {
  native: string
  english?: string
  isSelected?: boolean
  onPress: () => void
  ref?: Ref<PressableInstance>
}

function LanguageRow({ref, native, english, isSelected = false, onPress}: LanguageRowProps) {
  const styles = useStyles()
  const {colors} = useTheme()
  return (
    <CustomPressable
      ref={ref}
      accessibilityLabel={english ? `${native}, ${english}` : native}
      {...chosen(isSelected)}
      onPress={onPress}
      style={styles.row}
    >
      <View style={styles.names}>
        <Text style={styles.native}>{native}</Text>
        {english ? <Text style={styles.english}>{english}</Text> : null}
      </View>
      {isSelected ? <CheckIcon size={20} color={colors.primary} /> : null}
    </CustomPressable>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  lists: {gap: spacing.sm, padding: spacing.md},
  list: {borderRadius: borderRadius.lg, overflow: 'hidden', backgroundColor: colors.elevated},
  heading: {...typography.regular, marginTop: spacing.xs, color: colors.tertiary},
  divided: {borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.surfaceBorder},
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.md,
  },
  names: {flex: 1, gap: 2},
  native: {...typography.largePlus, color: colors.primary},
  english: {...typography.caption, color: colors.tertiary},
}))
