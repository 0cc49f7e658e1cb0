import type {Texts} from '../texts'

export const drawer: Texts['drawer'] = {
  upload: '업로드',
  creatorStats: '내 통계',
  activity: '활동',
  following: '팔로잉',
  viewHistory: '본 기록',
  downloadHistory: '다운로드',
  invite: '친구 초대',
  inviteMessage: 'Tavik을 쓰고 있어요. 한번 보러 오세요: {{url}}',
  help: '도움말 및 의견',
}
