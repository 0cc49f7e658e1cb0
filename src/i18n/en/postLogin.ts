export const postLogin = {
  username: {
    required: 'Please choose a username',
    unavailable: 'This username is unavailable. Try another one.',
  },
}
