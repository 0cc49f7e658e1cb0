export {stored} from './signedIn.mjs'

export default async ({see, tap, type}) => {
  await tap('The Quiet Corner: Furnishing With Less')
  await tap('Saved by')
  await see('Follow')
  await tap('More')
  await see('Ines Calder')
  await tap('Reply')
  await type('From the phone')
  await tap('Send')
  await see('@tomas From the phone')
}
