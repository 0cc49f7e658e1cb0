import {useSteadyCallback} from '@/platform/useSteadyCallback'

/** Leaves a form that was saved, unless it was changed meanwhile: the rest has yet to be saved. */
export function useFinish<Form>(form: Form, leave: () => void): (saved: Form) => void {
  return useSteadyCallback(saved => {
    if (form === saved) leave()
  })
}
