import {repositories} from '@/data/repositories/repositories'
import {tiles} from '@/data/repositories/testing/aTile'
import {createCanvasEntryHandoff} from '@/ui/opening'
import {loadBaseDataset} from './loadBaseDataset'

it('asks for the elements of a collection only if none were handed over', async () => {
  const getElements = jest.fn(async () => ({items: tiles(2), nextCursor: 'more'}))
  jest.replaceProperty(repositories, 'cluster', {...repositories.cluster, getElements})
  const load = (elements: ReturnType<typeof tiles>) =>
    loadBaseDataset({
      source: 'cluster',
      clusterId: 'lamps',
      clusterName: 'Lamps',
      handoffId: createCanvasEntryHandoff({elements}),
      requestAt: 0,
    })

  const given = tiles(3)
  expect(await load(given)).toMatchObject({elements: given, nextCursor: null})
  expect(getElements).not.toHaveBeenCalled()
  expect(await load([])).toMatchObject({elements: tiles(2), nextCursor: 'more'})
})
