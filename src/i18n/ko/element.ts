import type {Texts} from '../texts'

export const element: Texts['element'] = {
  authorProfile: '업로더 프로필',
  mediaPages: '미디어 페이지',
  mediaPagePosition: '{{count}}페이지 중 {{page}}페이지',
  shareVia: '공유하기',
  saveToCameraRoll: '갤러리에 저장',
  authorBadge: '업로더',
  savedBy: '저장한 사람',
  video: '동영상',
  videoSound: '동영상 소리',
  videoNoAudio: '이 동영상에는 소리가 없습니다',
  viewExplicitContent: '노골적인 콘텐츠 보기',
  saved: '저장됨',
  saveAction: '저장',
}
