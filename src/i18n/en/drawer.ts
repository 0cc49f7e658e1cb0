export const drawer = {
  upload: 'Upload',
  creatorStats: 'My stats',
  activity: 'Activity',
  following: 'Following',
  viewHistory: 'History',
  downloadHistory: 'Downloads',
  invite: 'Invite friends',
  inviteMessage: "I'm on Tavik, come check it out: {{url}}",
  help: 'Help & feedback',
}
