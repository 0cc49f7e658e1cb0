import {fireEvent} from '@testing-library/react'
import {startHardwareBack} from './hardwareBack'

it('leaves a page at Escape, unless that takes back a suggestion for a word', () => {
  const goBack = jest.fn()
  const stop = startHardwareBack(goBack)
  fireEvent.keyDown(document.body, {key: 'Escape', isComposing: true})
  expect(goBack).not.toHaveBeenCalled()
  fireEvent.keyDown(document.body, {key: 'Escape'})
  expect(goBack).toHaveBeenCalledTimes(1)
  stop()
})
