import type {Texts} from '../texts'

export const element: Texts['element'] = {
  authorProfile: '上传者主页',
  mediaPages: '媒体页码',
  mediaPagePosition: '第 {{page}} 页，共 {{count}} 页',
  shareVia: '分享到',
  saveToCameraRoll: '保存到相册',
  authorBadge: '上传者',
  savedBy: '收藏者',
  video: '视频',
  videoSound: '视频声音',
  videoNoAudio: '该视频没有声音',
  viewExplicitContent: '查看露骨内容',
  saved: '已收藏',
  saveAction: '收藏',
}
