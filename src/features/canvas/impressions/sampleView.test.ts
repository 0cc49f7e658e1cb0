import {aTile} from '@/data/repositories/testing/aTile'
import {getVisibleInstances} from '../world/instances'
import {buildCanvasLayout} from '../world/layout'
import {NOTHING_SEEN, sampleView} from './sampleView'

const layout = buildCanvasLayout([aTile('fern')], 408)
const [fern] = getVisibleInstances(layout, {left: 0, right: 1, top: 50, bottom: 51})

it('reports an element once in view, and once more after a second at half its size', () => {
  if (!fern) throw new Error('There is no tile')
  const {worldX: left, worldY: top} = fern
  const half = {left, right: left + 50, top, bottom: top + 100}
  const first = sampleView([fern, fern], half, 0, NOTHING_SEEN)
  const second = sampleView([fern], half, 500, first.sample)
  const third = sampleView([fern], half, 1000, second.sample)
  const fourth = sampleView([fern], half, 2000, third.sample)

  expect([first, second, third, fourth].map(({seen}) => seen)).toEqual([
    [{elementId: 'fern', position: 0}],
    [],
    [{elementId: 'fern', position: 0, viewable: true}],
    [],
  ])
})
