import type {Texts} from '../texts'

export const drawer: Texts['drawer'] = {
  upload: '업로드',
  creatorStats: '내 통계',
  activity: '활동',
  following: '팔로잉',
  viewHistory: '조회 기록',
  downloadHistory: '다운로드 기록',
  invite: '친구 초대',
  inviteMessage: '저 Tavik 쓰고 있어요. 한번 구경하러 오세요: {{url}}',
  help: '도움말 및 의견',
}
