/** Each catalogue is read when somebody first asks for it: a start needs two of the eleven. */
export const catalogues = {
  get de() {
    return (require('./de') as typeof import('./de')).de
  },
  get en() {
    return (require('./en') as typeof import('./en')).en
  },
  get es() {
    return (require('./es') as typeof import('./es')).es
  },
  get fr() {
    return (require('./fr') as typeof import('./fr')).fr
  },
  get it() {
    return (require('./it') as typeof import('./it')).it
  },
  get ja() {
    return (require('./ja') as typeof import('./ja')).ja
  },
  get ko() {
    return (require('./ko') as typeof import('./ko')).ko
  },
  get nl() {
    return (require('./nl') as typeof import('./nl')).nl
  },
  get pt() {
    return (require('./pt') as typeof import('./pt')).pt
  },
  get vi() {
    return (require('./vi') as typeof import('./vi')).vi
  },
  get zh() {
    return (require('./zh') as typeof import('./zh')).zh
  },
}

export type Language = keyof typeof catalogues
