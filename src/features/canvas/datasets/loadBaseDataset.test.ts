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

it('asks again for what is like an element if that could not be had', async () => {
  const [seed, similar] = tiles(2)
  const getRelated = jest.fn(async () => ({items: [similar!], nextCursor: 'more'}))
  getRelated.mockRejectedValueOnce(new Error('Offline'))
  jest.replaceProperty(repositories, 'element', {...repositories.element, getRelated})

  const dataset = await loadBaseDataset({
    source: 'element',
    elementId: seed!.id,
    handoffId: createCanvasEntryHandoff({elements: [seed!]}),
    requestAt: 0,
  })
  expect(dataset?.elements).toEqual([seed])
  expect(await dataset?.loadPage?.(dataset.nextCursor!)).toEqual({
    items: [similar],
    nextCursor: null,
  })
})
