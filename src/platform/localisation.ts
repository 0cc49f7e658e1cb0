import {type BackendModule, createInstance} from 'i18next'
import {initReactI18next} from 'react-i18next'
import {catalogues, type Language} from '@/i18n'
import {getStorage} from './storage'

export const SUPPORTED_LANGUAGES = Object.keys(catalogues) as readonly Language[]

const LANGUAGE_KEY = 'preferredLanguage'
const storage = getStorage('preferences')

const bundledCatalogues: BackendModule = {
  type: 'backend',
  init() {},
  read(language, _namespace, callback) {
    callback(null, catalogues[language as Language])
  },
}

export const i18n = createInstance()
// Finishes at once, as does every change of the language: the catalogues are part of the app.
void i18n
  .use(bundledCatalogues)
  .use(initReactI18next)
  .init({
    lng: getPreferredLanguage(),
    fallbackLng: 'en',
    initAsync: false,
    returnEmptyString: true,
    nsSeparator: false,
    interpolation: {escapeValue: false},
    parseMissingKeyHandler: key => key,
    react: {useSuspense: false},
  })
i18n.services.pluralResolver.getSuffix = pluralSuffix

/** Is in force from the next start on; `i18n.changeLanguage` switches at once. */
export function setPreferredLanguage(language: string) {
  storage.set(LANGUAGE_KEY, language)
}

function getPreferredLanguage(): Language {
  const stored = storage.getString(LANGUAGE_KEY)
  return SUPPORTED_LANGUAGES.find(language => language === stored) ?? 'zh'
}

/** The phone's engine has no plural rules, and the catalogues know two forms only. */
function pluralSuffix(language: string, count: number) {
  if (/^(ja|ko|vi|zh)/.test(language)) return '_other'
  const isSingular = count === 1 || (count === 0 && /^(fr|pt)/.test(language))
  return isSingular ? '_one' : '_other'
}
