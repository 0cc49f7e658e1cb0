import type {Texts} from '../texts'

export const contactsSync: Texts['contactsSync'] = {
  title: '寻找好友',
  subtitle: '看看谁已经在用 Tavik',
  primaryButton: '同步通讯录',
  syncedTitle: '你可能认识的人',
  syncedSubtitle: '在 Tavik 上找到他们',
  syncedPrimaryButton: '看看有谁',
  dataDisclosure: {
    title: '通讯录权限',
    body: 'Tavik 会上传你的通讯录，帮你找到已经在用 Tavik 的熟人。这些信息会保密，我们绝不会分享给他人。',
    agree: '同意',
    decline: '暂不',
  },
  permissionTitle: '通讯录访问权限',
  permissionMessage: '请在「设置」中允许访问通讯录，以便在 Tavik 上寻找好友。',
  settingsButton: '设置',
  syncing: '正在同步通讯录',
  syncComplete: '通讯录已同步',
  syncFailed: '通讯录同步失败',
}
