import {communityIdOfKey, communityKey} from './communityKey'

it('finds the community in the key of its channel, and in no other', () => {
  expect(communityIdOfKey(communityKey('42'))).toBe('42')
  expect(communityIdOfKey(communityKey(''))).toBeNull()
  expect(communityIdOfKey('communities:all')).toBeNull()
})
