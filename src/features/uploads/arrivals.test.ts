import {navigationRef} from '@/platform/pages/navigation'
import {useToastStore} from '@/ui/feedback'
import {announceArrivals} from './arrivals'
import type {UploadRecord} from './uploadRules'

it('leads to the collection from every page but its own and those of a post in the making', () => {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
  const current = jest.spyOn(navigationRef, 'getCurrentRoute')
  const dispatch = jest.spyOn(navigationRef, 'dispatch').mockReturnValue()
  const openFrom = (name: string, params?: object) => {
    current.mockReturnValue({key: name, name, params})
    announceArrivals({userId: 'ann', clusterId: 'clay'}, [{} as UploadRecord])
    useToastStore.getState().toast?.onPress?.()
  }

  openFrom('PublishCompose')
  openFrom('UserClusterRoot', {clusterId: 'clay'})
  expect(dispatch).not.toHaveBeenCalled()
  openFrom('HomeRoot')
  openFrom('UserClusterRoot', {clusterId: 'moss'})
  expect(dispatch).toHaveBeenCalledTimes(2)
})
