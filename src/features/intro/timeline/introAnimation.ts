export type IntroAnimationState = {
  /** Each change plays the haptics from their start; 0 stands for none yet. */
  hapticRunId: number
  flipDone: boolean
  logoStarted: boolean
  /** The title, the tiles and the footer are there. */
  step3Started: boolean
}

type IntroAnimationAction = {type: 'startHaptics' | 'startLogo' | 'completeFlip' | 'startStep3'}

export const initialIntroAnimation: IntroAnimationState = {
  hapticRunId: 0,
  flipDone: false,
  logoStarted: false,
  step3Started: false,
}

export function reduceIntroAnimation(
  state: IntroAnimationState,
  {type}: IntroAnimationAction,
): IntroAnimationState {
  switch (type) {
    case 'startHaptics':
      return {...state, hapticRunId: state.hapticRunId + 1}
    case 'startLogo':
      return {...state, logoStarted: true}
    case 'completeFlip':
      return {...state, flipDone: true, logoStarted: true}
    case 'startStep3':
      return {...state, step3Started: true}
    default:
      return state
  }
}
