import {en} from './en'
import {zh} from './zh'

export type Language = 'de' | 'en' | 'es' | 'fr' | 'it' | 'ja' | 'ko' | 'nl' | 'pt' | 'vi' | 'zh'

export const catalogues: Record<Language, object> = {
  de: {},
  en,
  es: {},
  fr: {},
  it: {},
  ja: {},
  ko: {},
  nl: {},
  pt: {},
  vi: {},
  zh,
}
