import type {Texts} from '../texts'

export const feed: Texts['feed'] = {
  uploadingCount: '+{{displayCount}}개 업로드 중',
  uploadStateForElement: '이 요소 업로드 {{state}}',
  uploadState: {
    failed: '실패',
    paused: '일시 중지됨',
    stopped: '중지됨',
  },
  failedElement: {
    generic: '이 요소를\n가져오지 못했습니다.',
    lostInSpace: '이 요소는\n우주에서 길을 잃었습니다.',
    privateInstagram: '가져오지 못했습니다.\n이 Instagram 계정은\n비공개입니다.',
    restrictedInstagram: '가져오지 못했습니다.\n이 Instagram 계정은\n제한되어 있습니다.',
    privatePinterest: '가져오지 못했습니다.\n이 Pinterest 계정은\n비공개입니다.',
  },
  connectedElements_one: '요소 {{count}}개를 저장한 곳:',
  connectedElements_other: '요소 {{count}}개를 저장한 곳:',
  their: '자신의',
  profile: '프로필',
  publicElements: '공개 요소',
  uploadFailedForElement: '이 요소를 업로드하지 못했습니다',
}
