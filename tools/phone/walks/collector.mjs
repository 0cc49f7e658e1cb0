export {stored} from './signedIn.mjs'

export default async ({see, tap}) => {
  await tap('Profile')
  await tap('h h x g j')
  await tap('Palette')
  await see('· 4 elements')
  await tap('Organize')
  await tap('Done')
  await tap('Similar')
  await tap('More')
  await tap('Edit collection')
  await tap('Change cover')
  await see('Back')
}
