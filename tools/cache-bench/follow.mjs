import {inTurn, pause} from './caches.mjs'
import {feedPage, followAnswer, followers, ME, PERSON, personFollowed} from './data.mjs'
import {FollowUser, ForYouDetailed, GetFollowers, UnfollowUser} from './documents.mjs'
import {note} from './table.mjs'

const LISTS = 50
const followerList = n => ({text: GetFollowers, ...followers(n, true)})
const feed = n => ({text: ForYouDetailed, ...feedPage(n)})

/** Watches 50 lists, of which so many show whether the person is followed, and follows the person. */
export async function measureFollow(adapters, {showing, rounds}) {
  const gardens = new Map()
  for (const adapter of adapters) gardens.set(adapter, watchLists(adapter.create(), showing))
  await pause(50)

  for (let round = 0; round < rounds; round++) {
    const isFollowed = round % 2 === 0
    for (const adapter of inTurn(adapters, round)) {
      const ms = await timeFollow(gardens.get(adapter), {isFollowed, showing, name: adapter.name})
      note(`(c) follow, ${showing} of ${LISTS} lists show the person`, adapter, ms)
      await pause(2)
    }
  }
}

function watchLists(cache, showing) {
  const watched = {cache, onNews: () => {}}
  for (let n = 0; n < LISTS; n++) {
    const {text, variables, data} = n < LISTS - showing ? feed(n) : followerList(n)
    cache.write(text, variables, data)
    cache.watch(text, variables, news => {
      if (news.userFollows) watched.onNews(n, personFollowed(news))
    })
  }
  return watched
}

/** Until the last list that shows the person has the news. */
function timeFollow(watched, {isFollowed, showing, name}) {
  const answer = followAnswer(isFollowed ? 'create' : 'delete')
  const told = new Set()
  return new Promise((resolve, reject) => {
    const tooLate = setTimeout(
      () => reject(new Error(`${name}: ${told.size} of ${showing} watchers were told`)),
      2000,
    )
    const start = performance.now()
    watched.onNews = (n, state) => {
      if (state === isFollowed) told.add(n)
      if (told.size < showing) return
      const ms = performance.now() - start
      watched.onNews = () => {}
      clearTimeout(tooLate)
      resolve(ms)
    }
    const variables = {input: {followerId: ME, followeeId: PERSON}}
    watched.cache.mutate(isFollowed ? FollowUser : UnfollowUser, variables, answer)
  })
}
