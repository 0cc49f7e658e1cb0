import type {Texts} from '../texts'

export const walkthrough: Texts['walkthrough'] = {
  holdToLike: '気に入ったものを長押し',
  keepHolding: 'そのまま押し続けて',
  saved: '保存済み',
  chooseMore: 'もう1つ選んでください',
  enterTavik: 'Tavikへ',
}
