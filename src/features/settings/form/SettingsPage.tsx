import {useNavigation} from '@react-navigation/native'
import type {ReactNode} from 'react'
import {KeyboardAwareScrollView} from 'react-native-keyboard-controller'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles} from '@/platform/theme'
import {ArrivingView, SafeAreaView} from '@/ui/chrome'
import {HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import {SettingsHeader} from './SettingsHeader'

type SettingsPageProps = {
  title: string
  /** At the header's right end. */
  action?: ReactNode
  /** In place of fields that scroll clear of the keyboard. */
  state?: ReactNode
  children?: ReactNode
}

/** The frame of all pages with a form. */
export function SettingsPage({title, action, state, children}: SettingsPageProps) {
  const styles = useStyles()
  const {goBack} = useNavigation()
  useHideDynamicBar()

  return (
    <SafeAreaView style={styles.page}>
      {/* Another page's way back stood there a moment ago, and leaving forgets what was typed. */}
      <ArrivingView>
        <SettingsHeader title={title} onBackPress={goBack} rightContent={action} />
      </ArrivingView>
      {state ?? (
        <KeyboardAwareScrollView
          bottomOffset={HEADER_CONTENT_HEIGHT}
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.fields}
        >
          {children}
        </KeyboardAwareScrollView>
      )}
    </SafeAreaView>
  )
}

const useStyles = createStyles(({colors, spacing}) => ({
  page: {backgroundColor: colors.settingsViewBackground},
  fields: {flexGrow: 1, gap: spacing.md, padding: spacing.md},
}))
