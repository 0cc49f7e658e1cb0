export const stored = {
  preferences: {preferredLanguage: 'en'},
  'vellix-session': {user: JSON.stringify({id: 'u-me', username: 'wren', fullName: 'Wren'})},
}

export default async ({see, tap}) => {
  await see('TAVIK')
  await tap('Channels')
  await see('Pinned')
  await tap('Menu')
  await tap('Settings')
  await tap('Back')
  await tap('Home')
  await tap('Chat, 2')
  await tap('Profile')
}
