import type {ParseKeys} from 'i18next'
import type {en} from './en'

/** Every text of the app. Where a language has no `common.close`, English stands in. */
export type Texts = Omit<typeof en, 'common'> & {
  common: Omit<typeof en.common, 'close'> & {close?: string}
}

/** Names a text, for whoever shows it later. */
export type TextKey = ParseKeys
