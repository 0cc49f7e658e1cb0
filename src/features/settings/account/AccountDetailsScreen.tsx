import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {loadContentFilter} from '@/data/repositories/ownContentFilter'
import type {AccountDetailsInfo} from '@/data/repositories/records/account'
import {repositories} from '@/data/repositories/repositories'
import {leavePage, type ScreenProps} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {createStyles} from '@/platform/theme'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {useToastStore} from '@/ui/feedback'
import {useFinish, useLoaded} from '@/ui/forms'
import {DateOfBirthField, EARLIEST_BIRTHDAY} from '../birthday/DateOfBirthField'
import {CountryField} from '../countries/CountryField'
import {SaveButton} from '../form/SaveButton'
import {SettingsInput} from '../form/SettingsInput'
import {SettingsPage} from '../form/SettingsPage'
import {accountForm, toAccountDetails, validateAccount} from './accountForm'
import {CloseAccountDialog} from './CloseAccountDialog'

type AccountProps = ScreenProps<'AccountDetails'>

export function AccountDetailsScreen(props: AccountProps) {
  const {t} = useTranslation()
  const {value: details, state} = useLoaded(() => repositories.account.getAccountDetails())
  if (!details) return <SettingsPage title={t('settings.accountDetails')} state={state} />
  return <AccountDetails details={details} {...props} />
}

function AccountDetails({
  details,
  route: {params},
  navigation,
}: AccountProps & {details: AccountDetailsInfo}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {isBusy: saving, run: save} = useOneAtATime()
  const [stored, setStored] = useState(() => accountForm(details))
  const [form, setForm] = useState(stored)
  const [now] = useState(() => new Date())
  const isChanged =
    form.email !== stored.email ||
    form.birthday !== stored.birthday ||
    form.countryCode !== stored.countryCode
  const errors = isChanged ? validateAccount(form, EARLIEST_BIRTHDAY, now) : {}
  const finish = useFinish(form, () => leavePage(navigation))

  async function saveDetails() {
    const {showSuccess, showError} = useToastStore.getState()
    const failed = {didSave: false, error: null} as const
    const result = await repositories.account
      .saveAccountDetails(toAccountDetails(form))
      .catch(() => failed)
    if (!result.didSave) {
      return showError({text: result.error ?? t('toast.updateAccountDetailsFailed')})
    }
    showSuccess({text: t('toast.accountDetailsUpdated')})
    // Some content is for adults only.
    void loadContentFilter()
    setStored(form)
    finish(form)
  }

  return (
    <SettingsPage
      title={t('settings.accountDetails')}
      action={
        isChanged ? (
          <SaveButton
            disabled={Object.keys(errors).length > 0}
            saving={saving}
            onPress={() => save(saveDetails)}
          />
        ) : null
      }
    >
      <SettingsInput
        label={t('common.email')}
        placeholder={t('onboarding.emailPlaceholder')}
        keyboardType="email-address"
        autoComplete="email"
        value={form.email}
        onChangeText={email => setForm({...form, email})}
        errorKey={errors.email}
      />
      <SettingsInput
        label={t('common.password')}
        placeholder={t('settings.passwordPlaceholder')}
        onPress={() => navigation.navigate(Routes.UPDATE_PASSWORD)}
      />
      {details.phoneNumber ? (
        <SettingsInput label={t('settings.phone')} value={details.phoneNumber} editable={false} />
      ) : null}
      <DateOfBirthField
        label={t('settings.dateOfBirth')}
        value={form.birthday}
        onChange={birthday => setForm({...form, birthday})}
        openOnMount={params?.openDobPicker}
        errorKey={errors.birthday}
      />
      <CountryField
        label={t('settings.country')}
        placeholder={t('settings.countryPlaceholder')}
        value={form.countryCode}
        onChange={countryCode => setForm({...form, countryCode})}
      />
      <View style={styles.gap} />
      <CloseAccountDialog />
    </SettingsPage>
  )
}

const useStyles = createStyles(() => ({
  gap: {flexGrow: 1},
}))
