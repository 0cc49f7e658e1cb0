import {act, renderHook} from '@testing-library/react'
import {aTile} from '@/data/repositories/testing/aTile'
import {useUploadStore} from './uploadStore'
import {useUploadGrid} from './useUploadGrid'

it('shows a new picture in the place of its tile, until the user moves it', () => {
  const scope = {userId: 'ann', clusterId: null}
  const {enqueue, report} = useUploadStore.getState()
  const grid = (ids: string) => Array.from(ids, id => aTile(id))
  const {result, rerender} = renderHook(elements => useUploadGrid(scope, elements), {
    initialProps: grid('abc'),
  })
  const shown = () => result.current.items.map(({id}) => id.at(-1)).join('')

  act(() => {
    enqueue({...scope, media: [{id: 'x', kind: 'image', uri: 'file:///x'}], post: null})
    const {jobId} = useUploadStore.getState().records[0]!
    report({type: 'delivered', jobId, mediaKey: 'X'})
    report({type: 'created', elementIds: new Map([[jobId, 'x']])})
    report({type: 'completed', jobIds: [jobId], at: 1})
  })
  expect(shown()).toBe('tabc')
  rerender(grid('abcx'))
  expect(shown()).toBe('xabc')
  rerender(grid('abxc'))
  expect(shown()).toBe('abxc')
})
