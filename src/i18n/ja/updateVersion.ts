import type {Texts} from '../texts'

export const updateVersion: Texts['updateVersion'] = {
  title: 'アップデートがあります',
  subtitle: 'アプリを最新バージョンに\nアップデートしてください',
  action: 'アップデート',
}
