export {stored} from './signedIn.mjs'

/** With a screen reader, which phones leave without a place whenever something opens or closes. */
export default async ({see, activate, hear, goBack}) => {
  await see('TAVIK')
  await activate('Menu')
  await hear('Menu')
  await activate('Settings')
  await hear('Settings')
  await activate('Language, English')
  await hear('Language')
  await goBack()
  await hear('Language, English')
  await activate('Haptics, On')
  await activate('Off')
  await hear('Haptics, Off')
}
