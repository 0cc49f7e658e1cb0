import type {Texts} from '../texts'

export const updateVersion: Texts['updateVersion'] = {
  title: '업데이트가 있습니다',
  subtitle: '앱을 최신 버전으로\n업데이트해 주세요',
  action: '업데이트',
}
