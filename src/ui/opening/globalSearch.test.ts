import type {BottomTabBarProps} from '@react-navigation/bottom-tabs'
import {useTabBarStore} from '@/platform/tab-bar/tabBarStore'
import {pushGlobalSearch, useGlobalSearchRequestStore} from './globalSearch'

const store = () => useGlobalSearchRequestStore.getState()

function standOnTabs(getParent: () => unknown) {
  useTabBarStore.getState().setTabNavProps({navigation: {getParent}} as BottomTabBarProps)
}

it('keeps the newest request for the page that it opens', () => {
  const dispatch = jest.fn()
  standOnTabs(() => ({dispatch}))

  expect(pushGlobalSearch({searchTerm: 'lamp'})).toBe(true)
  const first = store().pendingRequest
  pushGlobalSearch({searchTerm: 'lamp'})
  store().clearPendingRequest(first)

  expect(store().pendingRequest).toEqual({searchTerm: 'lamp'})
  expect(dispatch).toHaveBeenCalledTimes(2)
})

it('leaves no request behind when no page could open', () => {
  standOnTabs(() => undefined)
  expect(pushGlobalSearch({searchTerm: 'lamp'})).toBe(false)
  expect(store().pendingRequest).toBeNull()

  const failure = new Error('no stack')
  standOnTabs(() => {
    throw failure
  })
  expect(() => pushGlobalSearch({searchTerm: 'lamp'})).toThrow(failure)
  expect(store().pendingRequest).toBeNull()
})
