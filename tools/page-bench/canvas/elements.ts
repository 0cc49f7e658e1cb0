import {aPicture} from '../aPicture'

export const elements = Array.from({length: 10_000}, (_, index) => aPicture(index))
