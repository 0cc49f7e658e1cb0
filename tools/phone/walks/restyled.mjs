export {stored} from './signedIn.mjs'

/** Goes to the phone's settings for a larger display in the middle of a post. */
export default async ({see, tap, type, returnToNewScreens}) => {
  await tap('Upload')
  await tap('Photos')
  await tap('Video, 0:06')
  await tap('Next (1/1)')
  await tap('Add text')
  await type('The tide comes in')
  await returnToNewScreens()
  await tap('Menu')
  await tap('Drafts')
  await see('The tide comes in')
}
