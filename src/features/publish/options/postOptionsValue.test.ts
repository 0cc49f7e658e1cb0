import {DEFAULT_POST_OPTIONS, hasPostOptions, postOptionsPayload} from './postOptionsValue'

const audience = ['ann', 'ben'].map(id => ({id, username: id, name: id}))
const community = {id: 'kiln', name: 'Kiln', avatarUrl: null}

it.each([
  ['chosen people', {visibility: 'CUSTOM', audience}, 'CUSTOM', ['ann', 'ben'], null],
  ['people chosen before', {visibility: 'MUTUAL', audience}, 'MUTUAL', null, null],
  ['a community', {visibility: 'CUSTOM', audience, community}, 'PUBLIC', null, 'kiln'],
] as const)('sends a post to %s', (_whom, changes, visibility, audienceUserIds, communityId) => {
  const options = {...DEFAULT_POST_OPTIONS, channel: 'art', ...changes}
  const payload = {visibility, audienceUserIds, channel: 'art', communityId}
  expect(postOptionsPayload(options)).toEqual(payload)
})

it('tells options from none', () => {
  expect(hasPostOptions(DEFAULT_POST_OPTIONS)).toBe(false)
  for (const changes of [{channel: 'art'}, {community}, {visibility: 'PRIVATE'} as const]) {
    expect(hasPostOptions({...DEFAULT_POST_OPTIONS, ...changes})).toBe(true)
  }
})
