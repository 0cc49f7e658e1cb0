import {createContext} from 'react'

/** False where nobody sees the pictures for now: each returns from the disk when it is true again. */
export const PicturesHeldContext = createContext(true)
