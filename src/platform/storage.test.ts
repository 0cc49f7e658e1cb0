import {getStorage, readJson, writeJson} from './storage'

jest.mock('react-native-mmkv', () => ({
  createMMKV: ({id}: {id: string}) => {
    if (id === 'locked') throw new Error('The disk is full')
    return jest
      .requireActual<typeof import('react-native-mmkv')>('react-native-mmkv')
      .createMMKV({id})
  },
}))

it('goes on without a store that cannot be opened', () => {
  const storage = getStorage('locked')
  storage.set('key', 'value')

  expect(storage.getString('key')).toBeUndefined()
  expect(storage.getAllKeys()).toEqual([])
})

it('reads back what it wrote, and nothing out of broken text', () => {
  const storage = getStorage('drafts')
  writeJson(storage, 'draft', {title: 'Summer'})
  storage.set('broken', '{"title":')

  expect(readJson(getStorage('drafts'), 'draft')).toEqual({title: 'Summer'})
  expect(readJson(storage, 'broken')).toBeUndefined()
  expect(readJson(storage, 'missing')).toBeUndefined()
})
