import Dimensions from './Dimensions'

jest.mock('./textSize', () => ({textSize: 2}))

test('a page hears of a new window size, with the text size, until it closes', () => {
  const open = jest.fn()
  const closed = jest.fn()
  Dimensions.addEventListener('change', closed)
  Dimensions.addEventListener('change', open)
  Dimensions.removeEventListener('change', closed)

  const source = window.visualViewport ?? window
  source.dispatchEvent(new Event('resize'))
  const size = expect.objectContaining({fontScale: 2})
  expect(open).toHaveBeenCalledWith({window: size, screen: size})
  expect(closed).not.toHaveBeenCalled()
})
