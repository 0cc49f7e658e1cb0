import {act, renderHook} from '@testing-library/react'
import {aTile} from '@/data/repositories/testing/aTile'
import {beginPreparingUploads} from './preparingUploads'
import {useUploadStore} from './uploadStore'
import {useUploadGrid} from './useUploadGrid'

it.each([
  ['moves', 'abxc'],
  ['deletes', 'abc'],
])('shows a new picture in the place of its tile, until the user %s it', (_, changed) => {
  const scope = {userId: 'ann', clusterId: changed}
  const {enqueue, report} = useUploadStore.getState()
  const grid = (ids: string) => Array.from(ids, id => aTile(id))
  const {result, rerender} = renderHook(elements => useUploadGrid(scope, elements), {
    initialProps: grid('abc'),
  })
  const shown = () => result.current.items.map(({id}) => id.at(-1)).join('')

  act(() => {
    enqueue({...scope, media: [{id: 'x', kind: 'image', uri: 'file:///x'}], post: null})
    const {jobId} = useUploadStore.getState().records.at(-1)!
    report({type: 'delivered', jobId, mediaKey: 'X'})
    report({type: 'created', elementIds: new Map([[jobId, 'x']])})
    report({type: 'completed', jobIds: [jobId], at: 1})
  })
  expect(shown()).toBe('tabc')
  rerender(grid('abcx'))
  expect(shown()).toBe('xabc')
  rerender(grid(changed))
  expect(shown()).toBe(changed)
})

it('shows the tile of uploads as long as anybody is getting media ready for this place', () => {
  const scope = {userId: 'ann', clusterId: 'kiln'}
  const {result} = renderHook(() => useUploadGrid(scope, []))
  const hasTile = () => result.current.items.length > 0
  const ends: (() => void)[] = []
  const begin = (place = scope) => act(() => void ends.push(beginPreparingUploads(place)))

  begin({...scope, clusterId: 'summer'})
  expect(hasTile()).toBe(false)
  begin()
  begin()
  expect(result.current.tileProps).toMatchObject({uploadingText: '', onCancelUploads: undefined})

  act(ends[1]!)
  act(ends[1]!)
  expect(hasTile()).toBe(true)
  act(ends[2]!)
  expect(hasTile()).toBe(false)
})
