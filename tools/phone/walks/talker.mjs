export {stored} from './signedIn.mjs'

export default async ({see, tap, hold, type, goBack}) => {
  await see('TAVIK')
  await tap('Chat, 2')
  await tap('Activity')
  await see('Last 30 days')
  await goBack()
  await tap('Ines Calder')
  await tap('Message…')
  await type('On my way')
  await tap('Send')
  await see('Delivered')
  await hold('Wren: On my way')
  await tap('Reply')
  await see('Replying to Wren')
  await type('Almost there')
  await tap('Send')
  await tap('More')
  await tap('View profile')
  await see('@ines.calder')
}
