import type {en} from './en'

/** Every text of the app. Where a language has no `common.close`, English stands in. */
export type Texts = Omit<typeof en, 'common'> & {
  common: Omit<typeof en.common, 'close'> & {close?: string}
}
