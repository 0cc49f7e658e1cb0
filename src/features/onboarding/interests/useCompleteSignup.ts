import {useTranslation} from 'react-i18next'
import {FEATURE_FLAG_KEYS} from '@/data/repositories/appConfig'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {DATA_SOURCE} from '@/platform/config'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {useToastStore} from '@/ui/feedback'
import {crossFade} from '../crossFade'
import {assignFirstLandingExperiment} from '../firstLanding'
import {hasSignupEnded} from '../leaveSignup'
import {readNewUser} from '../readNewUser'
import {useOnboardingStore} from '../state/onboardingStore'

/** Saves the topics and makes a signed-in user of the new account. */
export function useCompleteSignup() {
  const {t} = useTranslation()
  const {isBusy, run} = useOneAtATime()

  async function complete(topicIds: readonly string[]) {
    const {showError, showInfo} = useToastStore.getState()
    try {
      await repositories.auth.submitSelectedTopics([...topicIds])
      const user = await readNewUser()
      assignFirstLandingExperiment(
        user.id,
        repositories.flags.getBoolean(FEATURE_FLAG_KEYS.EXPERIMENT_FIRST_LANDING),
      )
      await crossFade(() => {
        useOnboardingStore.getState().resetAllOnboardingState()
        useSessionStore.getState().signIn(user)
      })
      if (DATA_SOURCE === 'mock') showInfo({text: t('mock.signupSimulated')})
    } catch {
      if (!hasSignupEnded()) showError({text: t('errors.pleaseTryAgain')})
    }
  }

  return {
    isSubmitting: isBusy,
    complete: (topicIds: readonly string[]) => run(() => complete(topicIds)),
  }
}
