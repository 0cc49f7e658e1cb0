export type HapticEffect =
  | 'light'
  | 'medium'
  | 'heavy'
  | 'soft'
  | 'rigid'
  | 'selection'
  | 'success'
  | 'warning'
  | 'error'

export type HapticEffects = Record<HapticEffect, () => Promise<void>>
