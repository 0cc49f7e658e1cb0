import {seededRandom} from '@/platform/testing/seededRandom'
import {createWorld, type Element} from './testing/world'
import {isRunning, needsUser, type UploadMedia, type UploadScope} from './uploadRules'

type World = ReturnType<typeof createWorld>
/** A draft until the queue has taken it. */
type Picture = Element & {state: 'draft' | 'queued' | 'givenUp'}

const STORIES = 400
/** Stories that ended badly once. */
const ONCE_WRONG = [4951, 11854]
const USERS = ['ann', 'ben']
const COLLECTIONS = [null, 'summer']
const WAYS_TO_GIVE_UP = ['deleted', 'cancelled', 'abandoned'] as const

it('makes one element of every picture, whatever happens on the way', async () => {
  for (const seed of [...Array(STORIES).keys(), ...ONCE_WRONG]) {
    const random = seededRandom(seed)
    const world = createWorld(random)
    const pictures: Picture[] = []
    for (let step = 0; step < 200; step += 1) await letSomethingHappen(world, pictures, random)
    await letAllEndWell(world, pictures)

    const wrong = pictures.filter(picture => !isRight(picture, [...world.elements.values()]))
    expect({seed, wrong}).toEqual({seed, wrong: []})
    expect(world.mostActive()).toBeLessThanOrEqual(4)
  }
})

function isRight({pictureId, userId, clusterId, state}: Picture, elements: Element[]): boolean {
  const [copy, ...others] = elements.filter(element => element.pictureId === pictureId)
  if (!copy) return state === 'givenUp'
  const isWhole = state === 'givenUp' || copy.furtherClusterIds?.join() === 'best'
  return isWhole && others.length === 0 && copy.userId === userId && copy.clusterId === clusterId
}

async function letSomethingHappen(world: World, pictures: Picture[], random: () => number) {
  const {conditions} = world
  const below = (end: number) => Math.floor(random() * end)
  const userId = world.userId()
  const clusterId = COLLECTIONS[below(2)] ?? null
  const scope = {userId, clusterId}
  const dice = random()

  if (!world.isOn()) world.restart()
  else if (dice < 0.7) await world.goOn()
  else if (dice < 0.78) choosePictures(world, pictures, scope, 1 + below(6))
  else if (dice < 0.84) world.failAfter(below(8))
  else if (dice < 0.9) world.uploads().report({type: 'retried', scope})
  else if (dice < 0.92) giveUp(world, pictures, scope, WAYS_TO_GIVE_UP[below(3)]!)
  else if (dice < 0.94) world.signIn(USERS[below(2)] ?? userId)
  else if (dice < 0.97) conditions.isNetworkBad = !conditions.isNetworkBad
  else conditions.room = conditions.room < Infinity ? Infinity : below(8)
}

/** New ones, what was not taken before and has not shown up since, and what got stuck. */
function choosePictures(
  world: World,
  pictures: Picture[],
  place: Pick<Picture, 'userId' | 'clusterId'>,
  count: number,
) {
  for (let added = 0; added < count; added += 1) {
    pictures.push({...place, pictureId: `${pictures.length}`, state: 'draft'})
  }
  const made = new Set([...world.elements.values()].map(({pictureId}) => pictureId))
  const stuck = new Set(
    world
      .uploads()
      .records.filter(needsUser)
      .map(({media}) => media.id),
  )
  const chosen = pictures.filter(
    ({state, userId, clusterId, pictureId}) =>
      userId === place.userId &&
      clusterId === place.clusterId &&
      (stuck.has(pictureId) || (state === 'draft' && !made.has(pictureId))),
  )
  const media = chosen.map(mediaOf)
  const clusterIdsToConnect = ['best']
  const queued = world.uploads().enqueue({...place, clusterIdsToConnect, media, post: null})
  if (queued > 0 && world.isOn()) for (const picture of chosen) picture.state = 'queued'
}

/** A camera uses its names again; only the files differ. */
function mediaOf({pictureId: id}: Picture): UploadMedia {
  const kind = Number(id) % 8 === 0 ? 'video' : 'image'
  return {id, kind, uri: `file:///${id}`, fileName: 'IMG_0001.jpg', fileSize: 1000 + Number(id)}
}

function giveUp(
  world: World,
  pictures: Picture[],
  scope: UploadScope,
  type: (typeof WAYS_TO_GIVE_UP)[number],
) {
  const before = world.uploads().records
  world.uploads().report({type, scope})
  const kept = new Set(world.uploads().records.map(({jobId}) => jobId))
  const gone = new Set(before.filter(({jobId}) => !kept.has(jobId)).map(({media}) => media.id))
  for (const picture of pictures) if (gone.has(picture.pictureId)) picture.state = 'givenUp'
}

/** Everything works again, and each user retries until there is nothing left to retry. */
async function letAllEndWell(world: World, pictures: Picture[]) {
  world.restart()
  Object.assign(world.conditions, {isNetworkBad: false, room: Infinity})

  for (const userId of USERS) {
    const ownRecords = () => world.uploads().records.filter(upload => upload.userId === userId)
    world.signIn(userId)
    for (let round = 0; round < 4; round += 1) {
      while (!world.isQuiet()) await world.goOn()
      // Whatever has stopped is there for the user to see.
      expect(ownRecords().filter(upload => isRunning(upload, ownRecords()))).toEqual([])

      for (const clusterId of COLLECTIONS) {
        choosePictures(world, pictures, {userId, clusterId}, 0)
        world.uploads().report({type: 'retried', scope: {userId, clusterId}})
      }
    }
    expect(ownRecords().filter(needsUser)).toEqual([])
  }
}
