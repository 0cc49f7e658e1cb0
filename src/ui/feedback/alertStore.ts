import {onSignOut} from '@/data/repositories/session/onSignOut'
import {createStore} from '@/platform/createStore'

export type AlertButton = {
  text: string
  style?: 'default' | 'cancel' | 'destructive'
  onPress?: () => void
}

type Alert = {title: string; message?: string; buttons: readonly AlertButton[]}

type AlertState = {
  /** Stays when closed, so that it can be seen to leave. */
  alert: Alert | null
  open: boolean
}

export const useAlertStore = createStore<AlertState>(() => ({alert: null, open: false}))

/** Asks or tells the user something, in place of the system's own alert. */
export function appAlert(title: string, message?: string, buttons: readonly AlertButton[] = []) {
  useAlertStore.setState({alert: {title, message, buttons}, open: true})
}

/** Closes the alert first, since the answer may be to raise the next one. */
export function answerAlert(button?: AlertButton) {
  useAlertStore.setState({open: false})
  button?.onPress?.()
}

onSignOut(answerAlert)
