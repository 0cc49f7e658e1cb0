export {stored} from './signedIn.mjs'

export default async ({see, tap, type}) => {
  await tap('Search')
  await tap('Start with a search')
  await type('spa')
  await tap('Spaces')
  await tap('Back')
  await see('Suggestions')
  await tap('Start with a search')
  await type('lam')
  await tap('lam lamp')
  await see('Lit by Lamps Only')
  await tap('Home')
  await tap('Menu')
  await tap('Settings')
  await tap('Account details')
  await tap('Date of Birth, 07 / 19 / 1985')
  await tap('Cancel')
  await tap('Back')
  await tap('Edit profile')
  await see('Add up to 2 socials')
}
