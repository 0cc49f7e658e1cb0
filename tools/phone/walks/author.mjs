export {stored} from './signedIn.mjs'

export default async ({see, tap, type}) => {
  await tap('Upload')
  await tap('Photos')
  await tap('Video, 0:06')
  await tap('Next (1/1)')
  await tap('Add text')
  await type('The tide comes in')
  await tap('Channel, Auto')
  await tap('Art')
  await see('Art')
  await tap('Save draft')
  await tap('Menu')
  await tap('Drafts')
  await see('The tide comes in')
}
