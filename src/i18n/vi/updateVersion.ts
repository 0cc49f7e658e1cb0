import type {Texts} from '../texts'

export const updateVersion: Texts['updateVersion'] = {
  title: 'Đã có bản cập nhật',
  subtitle: 'Vui lòng cập nhật ứng dụng lên\nphiên bản mới nhất',
  action: 'Cập nhật',
}
