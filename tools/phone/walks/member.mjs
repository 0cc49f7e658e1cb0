export {stored} from './signedIn.mjs'

export default async ({see, tap}) => {
  await tap('Community')
  await tap('More communities')
  await tap('胶片摄影')
  await tap('Join')
  await see('Joined')
  await tap('Community rules')
  await tap('Latest')
  await tap('@ines.calder')
  await see('Ines Calder')
}
