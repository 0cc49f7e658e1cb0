import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {repositories} from '@/data/repositories/repositories'
import {leavePage, type ScreenProps} from '@/platform/pages/navigation'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {useToastStore} from '@/ui/feedback'
import {useFinish} from '@/ui/forms'
import {WarningIcon} from '@/ui/icons'
import {FieldError} from '../form/FieldError'
import {SaveButton} from '../form/SaveButton'
import {SettingsInput} from '../form/SettingsInput'
import {SettingsPage} from '../form/SettingsPage'
import {type PasswordForm, validatePasswords} from './passwordForm'

const EMPTY: PasswordForm = {currentPassword: '', newPassword: '', confirmPassword: ''}

/** For the user's password manager. */
const AUTO_COMPLETE = {
  currentPassword: 'current-password',
  newPassword: 'new-password',
  confirmPassword: 'new-password',
} as const

export function UpdatePasswordScreen({navigation}: ScreenProps<'UpdatePassword'>) {
  const {t} = useTranslation()
  const {isBusy: saving, run: save} = useOneAtATime()
  const [form, setForm] = useState(EMPTY)
  const [hasConfirmed, setHasConfirmed] = useState(false)
  const errors = validatePasswords(form)
  const finish = useFinish(form, () => leavePage(navigation))

  function field(name: keyof PasswordForm, label: string) {
    return {
      label,
      secureTextEntry: true,
      autoComplete: AUTO_COMPLETE[name],
      value: form[name],
      // Password managers fill in several at once.
      onChangeText: (text: string) => setForm(latest => ({...latest, [name]: text})),
    }
  }

  async function savePassword() {
    const {showSuccess, showError} = useToastStore.getState()
    const change = {password: form.currentPassword, newPassword: form.newPassword}
    const failed = {didSave: false, error: null} as const
    const result = await repositories.account.updatePassword(change).catch(() => failed)
    if (!result.didSave) return showError({text: result.error ?? t('toast.updatePasswordFailed')})
    showSuccess({text: t('toast.passwordUpdated')})
    finish(form)
    // For another one that was typed meanwhile.
    setForm(latest => ({...latest, currentPassword: change.newPassword}))
  }

  const confirmation = field('confirmPassword', t('settings.confirmNewPassword'))
  return (
    <SettingsPage
      title={t('settings.updatePassword')}
      action={
        Object.values(form).some(Boolean) ? (
          <SaveButton
            size="large"
            disabled={Object.keys(errors).length > 0}
            saving={saving}
            onPress={() => save(savePassword)}
          />
        ) : null
      }
    >
      <SettingsInput {...field('currentPassword', t('settings.currentPassword'))} />
      <SettingsInput {...field('newPassword', t('settings.newPassword'))} />
      <View>
        <SettingsInput
          {...confirmation}
          onChangeText={text => {
            setHasConfirmed(true)
            confirmation.onChangeText(text)
          }}
        />
        {hasConfirmed && errors.confirmPassword ? (
          <FieldError Icon={WarningIcon} iconSize={16} text={t(errors.confirmPassword)} />
        ) : null}
      </View>
    </SettingsPage>
  )
}
