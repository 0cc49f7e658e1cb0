export {stored} from './signedIn.mjs'

export default async ({see, tap, type}) => {
  await tap('Menu')
  await tap('All Elements')
  await see('13 saves')
  await tap('View canvas')
  await tap('Back')
  await tap('Search')
  await type('lamp')
}
