import {updateMockProfile} from '../account'
import {MockCommunityRepository} from '../repositories/MockCommunityRepository'

const communities = new MockCommunityRepository()

it('brings people with posts to a new community, whose founder can turn them away', async () => {
  jest.useFakeTimers()
  const {id} = await communities.create({name: 'Pinholes', description: null, rules: null})
  const facts = async () => {
    const community = await communities.getCommunity(id)
    const {items} = await communities.listMembers(id)
    const bans = await communities.listBans(id)
    return {
      members: items.map(({user}) => user.id),
      counts: [community?.memberCount, community?.postCount],
      bans: bans.map(({user}) => user.id),
    }
  }
  expect(await facts()).toEqual({members: ['u-me'], counts: [1, 0], bans: []})

  jest.advanceTimersByTime(60_000)
  expect(await facts()).toEqual({
    members: ['u-me', 'u-2', 'u-3', 'u-4'],
    counts: [4, 3],
    bans: [],
  })

  await communities.kick(id, 'u-2')
  await communities.ban(id, 'u-3', true)
  expect(await facts()).toEqual({members: ['u-me', 'u-4'], counts: [2, 2], bans: ['u-3']})
  await communities.unban(id, 'u-3')
  expect((await facts()).bans).toEqual([])
  jest.useRealTimers()
})

it('calls the founder of a community what they are called now', async () => {
  const {id} = await communities.create({name: 'Pinholes', description: null, rules: null})
  updateMockProfile({username: 'wren.now'})

  expect(await communities.getCommunity(id)).toMatchObject({owner: {username: 'wren.now'}})
})
