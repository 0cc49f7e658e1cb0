export {stored} from './signedIn.mjs'

/** By the phone's own button, out of a sheet that still rises, one at rest, a search and a page. */
export default async ({see, tap, type, goBack}) => {
  await tap('Profile')
  await tap('h h x g j')
  await see('· 10 elements')
  await tap('More')
  await goBack()
  await tap('Add')
  await tap('Link')
  await type('https://a.example/lamp')
  await goBack()
  await tap('Search')
  await type('lamp')
  await goBack()
  await tap('Organize')
  await goBack()
  await tap('Similar')
  await goBack()
  await goBack()
  await see('New collection')
  await tap('Edit profile')
}
