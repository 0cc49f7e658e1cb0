import {Easing} from 'react-native-reanimated'

/** Of everything on the board that finds a new place. */
export const MOVE = {duration: 250, easing: Easing.inOut(Easing.sin)}
/** Of a cell that the finger picks up. */
export const LIFT = {duration: 120}
