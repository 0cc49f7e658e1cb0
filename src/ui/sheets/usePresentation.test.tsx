import type {TrueSheet} from '@lodev09/react-native-true-sheet'
import {act, render, screen, waitFor} from '@testing-library/react'
import type {ComponentRef} from 'react'
import {startHardwareBack} from '@/platform/pages/hardwareBack'
import {keepDim, SheetBackdrop} from './SheetBackdrop'
import {usePresentation} from './usePresentation'

type NativeSheet = ComponentRef<typeof TrueSheet>
let presentation: ReturnType<typeof usePresentation> | undefined

/** A sheet whose native side comes and goes at once, unless the test says otherwise. */
function aSheet({
  present = async () => presentation?.onWillPresent(),
  dismiss = async () => {},
} = {}) {
  const onClose = jest.fn()
  const native = {present: jest.fn(present), dismiss: jest.fn(dismiss)}

  function Sheet({visible}: {visible: boolean}) {
    const current = usePresentation(visible, onClose)
    current.ref.current = native as unknown as NativeSheet
    presentation = current
    return null
  }
  const {rerender} = render(<Sheet visible={false} />)

  return {
    native,
    onClose,
    leave: () => act(() => presentation?.onDidDismiss()),
    async show(...states: boolean[]) {
      for (const visible of states) rerender(<Sheet visible={visible} />)
      await act(async () => {})
    },
  }
}

it('presents once when it is wanted, not wanted and wanted again', async () => {
  const sheet = aSheet()
  await sheet.show(true, false, true)

  expect(sheet.native.present).toHaveBeenCalledTimes(1)
})

it('tells its owner of a sheet that cannot be presented', async () => {
  const sheet = aSheet({present: async () => Promise.reject(new Error('no window'))})
  await sheet.show(true)

  expect(sheet.onClose).toHaveBeenCalledTimes(1)
})

it("tells the user's dismissal from the app's, also when it reopens meanwhile", async () => {
  const dismissal = Promise.withResolvers<void>()
  const sheet = aSheet({dismiss: () => dismissal.promise})
  await sheet.show(true)

  await sheet.show(false, true)
  sheet.leave()
  expect(sheet.onClose).not.toHaveBeenCalled()

  await act(async () => dismissal.resolve())
  sheet.leave()
  expect(sheet.onClose).toHaveBeenCalledTimes(1)
})

it('answers the back button in place of the page below while it still rises', async () => {
  const leavePage = jest.fn()
  const stop = startHardwareBack(leavePage)
  const pressBack = () => window.dispatchEvent(new KeyboardEvent('keydown', {key: 'Escape'}))
  const sheet = aSheet({present: () => new Promise(() => {})})
  await sheet.show(true)

  pressBack()
  expect(sheet.onClose).toHaveBeenCalledTimes(1)
  expect(leavePage).not.toHaveBeenCalled()

  presentation?.onDidPresent()
  pressBack()
  expect(leavePage).toHaveBeenCalledTimes(1)
  stop()
})

const dimness = () => Number(getComputedStyle(screen.getByTestId('sheet-backdrop')).opacity)

it('keeps the page dim from one sheet to the next', async () => {
  render(<SheetBackdrop />)
  const dismissal = Promise.withResolvers<void>()
  const menu = aSheet({dismiss: () => dismissal.promise})
  await menu.show(true)
  expect(dimness()).toBe(0)

  const form = aSheet()
  await menu.show(false)
  await form.show(true)
  await waitFor(() => expect(dimness()).toBe(0.5))

  await act(async () => dismissal.resolve())
  await waitFor(() => expect(dimness()).toBe(0))
})

it('keeps the page dim for a slow sheet, though nobody else waits for it any more', async () => {
  const stopWaiting = keepDim()
  render(<SheetBackdrop />)
  const form = aSheet({present: () => new Promise(() => {})})
  await form.show(true)
  act(() => stopWaiting())
  expect(dimness()).toBe(0.5)

  act(() => presentation?.onWillPresent())
  expect(dimness()).toBe(0)
})
