import {CommonActions} from '@react-navigation/native'
import {onSignupExpired} from '@/data/repositories/session/sessionExpiry'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {signupSession} from '@/data/repositories/session/signupSession'
import {i18n} from '@/platform/localisation'
import {navigationRef} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {appAlert, TOAST_LONG_DURATION, useToastStore} from '@/ui/feedback'

/** The way out of a resumed sign-up, which has no earlier screen to go back to. */
export function askToLeaveSignup() {
  appAlert(i18n.t('settings.signOutConfirmTitle'), i18n.t('settings.signOutConfirmMessage'), [
    {text: i18n.t('common.cancel'), style: 'cancel'},
    {
      text: i18n.t('settings.signOut'),
      style: 'destructive',
      onPress() {
        showIntro()
        useSessionStore.getState().signOut()
      },
    },
  ])
}

onSignupExpired(() => {
  showIntro()
  useSessionStore.getState().signOut()
  useToastStore
    .getState()
    .showInfo({text: i18n.t('auth.sessionExpired'), duration: TOAST_LONG_DURATION})
})

/** Of what fails after the end of its sign-up, the user need not hear. */
export function hasSignupEnded(): boolean {
  return signupSession.get() === null
}

/** Comes before the store is reset: that would bring the e-mail step back to life, which stays. */
function showIntro() {
  if (!navigationRef.isReady()) return
  const onboarding = navigationRef
    .getRootState()
    ?.routes.find(({name}) => name === Routes.ONBOARDING)?.state
  if (!onboarding?.key) return
  const reset = CommonActions.reset({index: 0, routes: [{name: Routes.GET_STARTED}]})
  navigationRef.dispatch({...reset, target: onboarding.key})
}
