export {stored} from './signedIn.mjs'

export default async ({see, tap, type}) => {
  await see('TAVIK')
  await tap('Chat, 2')
  await tap('Ines Calder')
  await tap('Message…')
  await type('On my way')
  await tap('Send')
  await see('Delivered')
  await tap('More')
  await tap('View profile')
  await see('@ines.calder')
}
