import type {en} from './en'

// The compiler knows every text: `t` takes no other.
declare module 'i18next' {
  interface CustomTypeOptions {
    nsSeparator: false
    resources: {translation: typeof en}
  }
}
