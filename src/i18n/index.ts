import {de} from './de'
import {en} from './en'
import {es} from './es'
import {fr} from './fr'
import {it} from './it'
import {ja} from './ja'
import {ko} from './ko'
import {nl} from './nl'
import {pt} from './pt'
import {vi} from './vi'
import {zh} from './zh'

export const catalogues = {de, en, es, fr, it, ja, ko, nl, pt, vi, zh}

export type Language = keyof typeof catalogues
