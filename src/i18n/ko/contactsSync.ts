import type {Texts} from '../texts'

export const contactsSync: Texts['contactsSync'] = {
  title: '친구 찾기',
  subtitle: '누가 있는지 확인해 보세요',
  primaryButton: '연락처 연동',
  syncedTitle: '알 수도 있는 사람',
  syncedSubtitle: '아는 사람을 찾아보세요',
  syncedPrimaryButton: '누가 있는지 보기',
  dataDisclosure: {
    title: '연락처 권한',
    body: 'Tavik은 이미 Tavik을 사용하고 있는 지인을 찾기 위해 연락처를 업로드합니다. 연락처는 비공개로 유지되며 절대 공유하지 않습니다.',
    agree: '동의',
    decline: '나중에',
  },
  permissionTitle: '연락처 접근 권한',
  permissionMessage: 'Tavik에서 친구를 찾으려면 설정에서 연락처 접근을 허용하세요.',
  settingsButton: '설정',
  syncing: '연락처 동기화 중',
  syncComplete: '연락처를 동기화했습니다',
  syncFailed: '연락처를 동기화하지 못했습니다',
}
