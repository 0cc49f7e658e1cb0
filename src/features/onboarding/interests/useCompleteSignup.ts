import {useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {FEATURE_FLAG_KEYS} from '@/data/repositories/appConfig'
import {repositories} from '@/data/repositories/repositories'
import {setKnownLandingProfile} from '@/data/repositories/session/landingFacts'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {DATA_SOURCE} from '@/platform/config'
import {useToastStore} from '@/ui/feedback'
import {assignFirstLandingExperiment} from '../firstLanding'
import {endSignupIfExpired} from '../leaveSignup'
import {useOnboardingStore} from '../state/onboardingStore'

/** Saves the topics and makes a signed-in user of the new account. */
export function useCompleteSignup() {
  const {t} = useTranslation()
  const [isSubmitting, setSubmitting] = useState(false)
  const isBusy = useRef(false)

  async function complete(topicIds: readonly string[]) {
    if (isBusy.current) return
    isBusy.current = true
    setSubmitting(true)
    const {showError, showInfo} = useToastStore.getState()
    try {
      await repositories.auth.submitSelectedTopics([...topicIds])
      const user = await repositories.feed.getMe()
      setKnownLandingProfile(await repositories.feed.getMyLandingProfile())
      assignFirstLandingExperiment(
        user.id,
        repositories.flags.getBoolean(FEATURE_FLAG_KEYS.EXPERIMENT_FIRST_LANDING),
      )
      useOnboardingStore.getState().resetAllOnboardingState()
      useSessionStore.getState().signIn(user)
      if (DATA_SOURCE === 'mock') showInfo({text: t('mock.signupSimulated')})
    } catch (error) {
      if (!endSignupIfExpired(error)) showError({text: t('errors.pleaseTryAgain')})
    } finally {
      isBusy.current = false
      setSubmitting(false)
    }
  }

  return {isSubmitting, complete: (topicIds: readonly string[]) => void complete(topicIds)}
}
