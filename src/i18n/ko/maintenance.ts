import type {Texts} from '../texts'

export const maintenance: Texts['maintenance'] = {
  title: '잠시 쉬어 가는 시간.',
  subtitle: 'Tavik은 점검 중이며 곧 돌아옵니다',
  openInstagramA11y: 'Instagram에서 TAVIK 열기',
  openXA11y: 'X에서 TAVIK 열기',
}
