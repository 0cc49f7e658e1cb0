import {act, renderHook} from '@testing-library/react'
import {MockClusterRepository} from '@/data/mock/repositories/MockClusterRepository'
import {i18n} from '@/platform/localisation'
import {useToastStore} from '@/ui/feedback'
import {useElementMoveLongPress} from './useElementMoveLongPress'

const trip = {id: 'trip', name: 'Trip'}
const toast = () => useToastStore.getState().toast?.text

beforeEach(() => i18n.changeLanguage('en'))
afterEach(() => jest.restoreAllMocks())

function open() {
  const connect = jest.spyOn(MockClusterRepository.prototype, 'connectElements')
  const onSaved = jest.fn()
  const {result} = renderHook(() =>
    useElementMoveLongPress({attribution: {source: 'CANVAS', contextId: 'seed'}, onSaved}),
  )
  return {connect, onSaved, move: () => result.current}
}

it('saves the element that was held last, once, and tells where it was found', async () => {
  const {connect, onSaved, move} = open()
  connect.mockResolvedValue()
  await act(async () => move().onLongPressElement('one'))
  act(() => move().sheetProps.onClose())
  await act(async () => move().openMoveSheet('two', {contextId: 'tile'}))
  const {onSelect} = move().sheetProps
  await act(async () => [trip, trip].forEach(onSelect))

  expect(connect.mock.calls).toEqual([['trip', ['two'], {source: 'CANVAS', contextId: 'tile'}]])
  expect(onSaved.mock.calls).toEqual([['two']])
  expect(move().sheetProps.visible).toBe(false)
  expect(toast()).toBe('Saved to Trip')
})

it('saves what was held first into a collection that took its time, whatever is held by then', async () => {
  const {connect, move} = open()
  connect.mockResolvedValue()
  await act(async () => move().openMoveSheet('one'))
  const {onSelect} = move().sheetProps
  await act(async () => move().openMoveSheet('two'))
  await act(async () => onSelect(trip))

  expect(connect.mock.calls.map(([, elementIds]) => elementIds)).toEqual([['one']])
  expect(move().sheetProps.visible).toBe(true)
})

it('says so if the service refuses', async () => {
  const {connect, onSaved, move} = open()
  connect.mockRejectedValue(new Error('no'))
  await act(async () => move().openMoveSheet('one'))
  await act(async () => move().sheetProps.onSelect(trip))

  expect(onSaved).not.toHaveBeenCalled()
  expect(toast()).toBe('Could not save')
})
