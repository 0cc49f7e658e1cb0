import {render, screen} from '@testing-library/react'
import {Text} from 'react-native'
import {Masonry} from './Masonry'

const plants = (count: number) =>
  Array.from({length: count}, (_, index) => ({id: `plant ${index}`}))

const grid = (count: number, onEndReached = () => {}, onSeen?: (ids: string[]) => void) => (
  <Masonry
    items={plants(count)}
    heightOf={() => 200}
    renderTile={plant => <Text>{plant.id}</Text>}
    emptyView={<Text>nothing grows here</Text>}
    onEndReached={onEndReached}
    viewabilityPairs={[
      {
        viewabilityConfig: {itemVisiblePercentThreshold: 50, minimumViewTime: 0},
        onViewableItemsChanged: ({viewableItems}) =>
          onSeen?.(viewableItems.map(({item}) => item.id)),
      },
    ]}
  />
)

it('draws only the tiles near the window, at once', () => {
  render(grid(5_000))

  expect(screen.getByText('plant 0')).toBeTruthy()
  expect(screen.getAllByText(/plant/).length).toBeLessThan(40)
})

it('asks for more when the end is near, and for each new page that is short', () => {
  const onEndReached = jest.fn()
  const {rerender} = render(grid(4, onEndReached))
  expect(onEndReached).toHaveBeenCalledTimes(1)

  rerender(grid(8, onEndReached))
  expect(onEndReached).toHaveBeenCalledTimes(2)
  rerender(grid(400, onEndReached))
  expect(onEndReached).toHaveBeenCalledTimes(2)
})

it('reports what is in view, and items that take the place of others', () => {
  const seen: string[][] = []
  const {rerender} = render(grid(2, undefined, ids => seen.push(ids)))
  rerender(grid(3, undefined, ids => seen.push(ids)))

  expect(seen).toEqual([
    ['plant 0', 'plant 1'],
    ['plant 0', 'plant 1', 'plant 2'],
  ])
})

it('says so when there is nothing to show', () => {
  render(grid(0))

  expect(screen.getByText('nothing grows here')).toBeTruthy()
})

it('loses one tile to a fault, and only until the cell shows something else', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  function Plant({id}: {id: string}) {
    if (id === 'weed') throw new Error('Nobody planted this')
    return <Text>{id}</Text>
  }
  const bed = (...ids: string[]) => (
    <Masonry
      items={ids.map(id => ({id}))}
      heightOf={() => 200}
      renderTile={plant => <Plant id={plant.id} />}
    />
  )
  const {rerender, container} = render(bed('rose', 'weed', 'fern'))
  expect(container.textContent).toBe('rosefern')
  rerender(bed('rose', 'moss', 'weed'))
  expect(container.textContent).toBe('rosemoss')
})
