import type {Texts} from '../texts'

export const maintenance: Texts['maintenance'] = {
  title: 'Tạm nghỉ một nhịp.',
  subtitle: 'Tavik đang bảo trì và sẽ sớm trở lại',
  openInstagramA11y: 'Mở TAVIK trên Instagram',
  openXA11y: 'Mở TAVIK trên X',
}
