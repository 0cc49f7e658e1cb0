import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {EditableProfile} from '@/data/repositories/records/account'
import {repositories} from '@/data/repositories/repositories'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {reloadMyProfile, useRefreshSessionUserOnFocus} from '@/features/profile'
import {leavePage, type ScreenProps} from '@/platform/pages/navigation'
import {createStyles, useTheme} from '@/platform/theme'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {useToastStore} from '@/ui/feedback'
import {useFinish, useLoaded} from '@/ui/forms'
import {GlobalIcon} from '@/ui/icons'
import {FieldError} from '../form/FieldError'
import {SaveButton} from '../form/SaveButton'
import {SettingsInput} from '../form/SettingsInput'
import {SettingsPage} from '../form/SettingsPage'
import {EditableAvatar} from './EditableAvatar'
import {ProfileCoverEditor} from './ProfileCoverEditor'
import {
  isSameProfile,
  MAX_BIO_LENGTH,
  MAX_PROFILE_FIELD_LENGTH,
  toProfile,
  validateProfile,
} from './profileForm'
import {SocialFields} from './SocialFields'

export function EditProfileScreen({navigation}: ScreenProps<'EditProfile'>) {
  const {t} = useTranslation()
  const {value: profile, state} = useLoaded(() => repositories.account.getEditableProfile())
  useRefreshSessionUserOnFocus()

  if (!profile) return <SettingsPage title={t('settings.editProfile')} state={state} />
  return <ProfileForm profile={profile} onSaved={() => leavePage(navigation)} />
}

function ProfileForm({profile, onSaved}: {profile: EditableProfile; onSaved: () => void}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const userId = useCurrentUser()?.id
  const {isBusy: saving, run: save} = useOneAtATime()
  const [stored, setStored] = useState(profile)
  const [form, setForm] = useState(stored)
  const [usernameError, setUsernameError] = useState<string | null>(null)
  const isChanged = !isSameProfile(form, stored)
  const errors = isChanged ? validateProfile(form) : {}
  const finish = useFinish(form, onSaved)

  async function saveProfile() {
    const {showSuccess, showError} = useToastStore.getState()
    const failed = {success: false} as const
    const result = await repositories.account.saveProfile(toProfile(form)).catch(() => failed)
    if (result.success) {
      if (userId) await reloadMyProfile(userId)
      showSuccess({text: t('toast.profileUpdated')})
      setStored(form)
      finish(form)
    } else if ('reason' in result && result.reason) {
      setUsernameError(result.errorMessage ?? t('errors.usernameUpdateFailed'))
    } else {
      showError({text: t('toast.updateProfileFailed')})
    }
  }

  return (
    <SettingsPage
      title={t('settings.editProfile')}
      action={
        isChanged ? (
          <SaveButton
            disabled={Object.keys(errors).length > 0}
            saving={saving}
            onPress={() => save(saveProfile)}
          />
        ) : null
      }
    >
      <EditableAvatar />
      {userId ? <ProfileCoverEditor userId={userId} /> : null}
      <View>
        <SettingsInput
          label={t('settings.username')}
          placeholder={t('settings.usernamePlaceholder')}
          maxLength={MAX_PROFILE_FIELD_LENGTH}
          value={form.username}
          onChangeText={username => {
            setUsernameError(null)
            setForm({...form, username})
          }}
          errorKey={errors.username}
        />
        {usernameError ? <FieldError text={usernameError} /> : null}
      </View>
      <SettingsInput
        label={t('settings.fullName')}
        placeholder={t('settings.fullNamePlaceholder')}
        maxLength={MAX_PROFILE_FIELD_LENGTH}
        value={form.fullName}
        onChangeText={fullName => setForm({...form, fullName})}
        errorKey={errors.fullName}
      />
      <SettingsInput
        label={t('settings.bio')}
        placeholder={t('settings.bioPlaceholder')}
        maxLength={MAX_BIO_LENGTH}
        rightContent={
          <Text style={styles.counter}>
            {form.bio.length}/{MAX_BIO_LENGTH}
          </Text>
        }
        value={form.bio}
        onChangeText={bio => setForm({...form, bio})}
        errorKey={errors.bio}
      />
      <SettingsInput
        label={t('settings.website')}
        placeholder={t('settings.websitePlaceholder')}
        keyboardType="url"
        leftIcon={<GlobalIcon size={20} muted color={colors.primary} />}
        value={form.websiteUrl}
        onChangeText={websiteUrl => setForm({...form, websiteUrl})}
        errorKey={errors.websiteUrl}
      />
      <SocialFields
        links={form.socialLinks}
        onChange={socialLinks => setForm({...form, socialLinks})}
        errorKey={errors.socialLinks}
      />
    </SettingsPage>
  )
}

const useStyles = createStyles(({colors, typography}) => ({
  counter: {...typography.regular, color: colors.tertiary},
}))
