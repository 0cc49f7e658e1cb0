import {createStore} from '@/platform/createStore'

const TOAST_DEFAULT_DURATION = 1600
/** For news that nothing else on the screen tells. */
export const TOAST_LONG_DURATION = 5000
/** A hidden toast is kept this long, so that it can fade. */
const TOAST_CLEAR_DELAY = 140

export type ToastVariant = 'success' | 'error' | 'info' | 'loading'

export type ToastMessage = {
  id: number
  text: string
  variant: ToastVariant
  duration: number
  onPress?: () => void
}

type ToastRequest = Pick<ToastMessage, 'text' | 'onPress'> & {duration?: number}

type ToastState = {
  toast: ToastMessage | null
  isVisible: boolean
  /** Takes the place of the toast on screen. One that is "loading" stays until told to go. */
  showToast: (request: ToastRequest & {variant: ToastVariant}) => void
  showSuccess: (request: ToastRequest) => void
  showError: (request: ToastRequest) => void
  showInfo: (request: ToastRequest) => void
  hideToast: () => void
}

let lastId = 0
let hideTimer: ReturnType<typeof setTimeout> | undefined
let clearTimer: ReturnType<typeof setTimeout> | undefined

export const useToastStore = createStore<ToastState>(({getState, setState}) => {
  const showAs = (variant: ToastVariant) => (request: ToastRequest) =>
    getState().showToast({...request, variant})

  return {
    toast: null,
    isVisible: false,

    showToast({duration = TOAST_DEFAULT_DURATION, ...message}) {
      clearTimeout(hideTimer)
      clearTimeout(clearTimer)
      lastId += 1
      setState({toast: {...message, duration, id: lastId}, isVisible: true})
      if (message.variant !== 'loading') hideTimer = setTimeout(getState().hideToast, duration)
    },

    showSuccess: showAs('success'),
    showError: showAs('error'),
    showInfo: showAs('info'),

    hideToast() {
      clearTimeout(hideTimer)
      clearTimeout(clearTimer)
      setState({isVisible: false})
      clearTimer = setTimeout(() => setState({toast: null}), TOAST_CLEAR_DELAY)
    },
  }
})
