import {openInAppBrowser} from './openInAppBrowser'

it('opens web pages only, and never fails', async () => {
  const open = jest.spyOn(window, 'open').mockImplementation(() => {
    throw new Error('no window')
  })

  for (const address of [
    'https://kiln.example',
    'javascript:alert(1)',
    'file:///etc/hosts',
    'tel:1',
  ]) {
    await openInAppBrowser(address)
  }
  expect(open.mock.calls.map(([address]) => address)).toEqual(['https://kiln.example'])
})
