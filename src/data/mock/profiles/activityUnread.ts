let isUnread = false

export function isMockActivityUnread(): boolean {
  return isUnread
}

export function setMockActivityRead() {
  isUnread = false
}
