import type {Texts} from '../texts'

export const feed: Texts['feed'] = {
  uploadingCount: '+{{displayCount}} 个上传中',
  uploadStateForElement: '该元素上传{{state}}',
  uploadState: {
    failed: '失败',
    paused: '已暂停',
    stopped: '已停止',
  },
  failedElement: {
    generic: '该元素\n导入失败。',
    lostInSpace: '该元素\n迷失在太空中了。',
    privateInstagram: '导入失败。\n该 Instagram 账号\n已设为私密。',
    restrictedInstagram: '导入失败。\n该 Instagram 账号\n受到限制。',
    privatePinterest: '导入失败。\n该 Pinterest 账号\n已设为私密。',
  },
  connectedElements_one: '将 {{count}} 个元素收藏到',
  connectedElements_other: '将 {{count}} 个元素收藏到',
  their: 'TA 的',
  profile: '主页',
  publicElements: '公开元素',
  uploadFailedForElement: '该元素上传失败',
}
