export {stored} from './signedIn.mjs'

export default async ({see, tap}) => {
  await see('TAVIK')
  await tap('Upload')
  await see('Create new collection')
  await tap('Note')
  await see('New note')
  await tap('Bold')
}
