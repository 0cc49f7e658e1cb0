import type {Texts} from '../texts'

export const drawer: Texts['drawer'] = {
  upload: '上传',
  creatorStats: '我的数据',
  activity: '动态',
  following: '关注',
  viewHistory: '浏览记录',
  downloadHistory: '下载记录',
  invite: '邀请好友',
  inviteMessage: '我在用 Tavik，来一起看看：{{url}}',
  help: '帮助与反馈',
}
