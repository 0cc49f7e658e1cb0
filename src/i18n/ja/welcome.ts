import type {Texts} from '../texts'

export const welcome: Texts['welcome'] = {
  title: 'ようこそ、{{name}}さん',
  subtitle: 'あなたの好みを教えてください',
  guestName: 'ゲスト',
}
