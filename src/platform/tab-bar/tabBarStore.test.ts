import {useTabBarStore} from './tabBarStore'

const bar = useTabBarStore.getState

it('stays hidden until the last full-screen page is gone', () => {
  const releaseFirst = bar().requestHide()
  const releaseSecond = bar().requestHide()

  releaseFirst()
  releaseFirst()
  expect(bar().hidden).toBe(true)

  releaseSecond()
  expect(bar().hidden).toBe(false)
})

it('leaves alone what the next screen has put there', () => {
  bar().setClusterActions([], {}, 'collection')
  bar().setScrollToTopBar({onPress: jest.fn()}, 'viewer')

  bar().releaseBar('collection')
  expect(bar()).toMatchObject({clusterActions: null, scrollToTopBar: {}, barOwner: 'viewer'})

  bar().releaseBar('viewer')
  expect(bar()).toMatchObject({scrollToTopBar: null, barOwner: null})
})

describe('a message', () => {
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  it('has its full time, also when it replaces another', () => {
    bar().showBarMessage({type: 'success', text: 'Saved'})
    jest.advanceTimersByTime(2_000)
    bar().showBarMessage({type: 'error', text: 'Not saved'})

    jest.advanceTimersByTime(2_900)
    expect(bar().barMessage?.text).toBe('Not saved')
    jest.advanceTimersByTime(100)
    expect(bar().barMessage).toBeNull()
  })

  it('is gone before its action runs', () => {
    const onPress = jest.fn(() => expect(bar().barMessage).toBeNull())
    bar().showBarMessage({type: 'success', text: 'Saved', onPress})

    bar().barMessage?.onPress?.()
    expect(onPress).toHaveBeenCalledTimes(1)
  })
})
