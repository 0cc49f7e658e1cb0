export const notifications = {
  channelGeneral: 'General',
}
