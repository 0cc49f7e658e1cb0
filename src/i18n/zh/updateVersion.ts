import type {Texts} from '../texts'

export const updateVersion: Texts['updateVersion'] = {
  title: '发现新版本',
  subtitle: '请将应用更新到\n最新版本',
  action: '更新',
}
