export {stored} from './signedIn.mjs'

export default async ({see, tap}) => {
  await tap('Photo')
  await tap('Back')
  await tap('Profile')
  await see('Wren')
  await tap('Community')
  await tap('Spotlight')
  await tap('noor.haddad')
  await see('Noor Haddad')
}
