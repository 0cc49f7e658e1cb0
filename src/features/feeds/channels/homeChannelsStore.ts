import {createChangeQueue} from '@/data/repositories/changeQueue'
import {DEFAULT_HOME_CHANNELS} from '@/data/repositories/homeChannels'
import type {HomeChannel} from '@/data/repositories/records/account'
import {SPOTLIGHT_PAGE_KEY} from '@/data/repositories/records/shop'
import {repositories} from '@/data/repositories/repositories'
import {onSignOut} from '@/data/repositories/session/onSignOut'
import {currentUserId} from '@/data/repositories/session/sessionStore'
import {awaitNetwork} from '@/platform/connection/network'
import {createStore} from '@/platform/createStore'
import {isRecord, isText} from '@/platform/isRecord'
import {getStorage, readJson, writeJson} from '@/platform/storage'
import {arrangeChannels, type HomeChannels, isSameList, withMyChannels} from './channels'

const storage = getStorage('home-channels')

const useHomeChannelsStore = createStore<HomeChannels>(readChannels)

const channels = createChangeQueue(useHomeChannelsStore.getState(), {
  async send(wanted) {
    const answer = await repositories.account.setHomeChannels([...wanted.mine]).catch(askForMine)
    return lists =>
      isSameList(answer, lists.mine)
        ? lists
        : withMyChannels(withMyChannels(lists, wanted.mine), answer)
  },
  show(lists) {
    writeJson(storage, 'order', lists.mine)
    writeJson(storage, 'others', lists.others)
    useHomeChannelsStore.setState(lists)
  },
})

/** Only the answer may have got lost, and not the change. */
async function askForMine(failure: unknown): Promise<readonly string[]> {
  try {
    const {mine} = await repositories.account.getHomeChannels()
    if (mine) return mine
  } catch {
    void awaitNetwork().then(syncHomeChannels)
  }
  throw failure
}

export function useHomeChannels() {
  const mine = useHomeChannelsStore(lists => lists.mine)
  const others = useHomeChannelsStore(lists => lists.others)
  return {mine, others, setMine}
}

/** Shows the new list at once; if the service refuses it, the one before returns. */
function setMine(wanted: readonly string[]) {
  void change(lists => withMyChannels(lists, wanted))
}

let latestChange: Promise<unknown> | undefined

/** Until the answer is there, the next start knows that the service may have missed the change. */
async function change(update: (lists: HomeChannels) => HomeChannels) {
  storage.set('isUnsent', true)
  const outcome = channels.change(update)
  latestChange = outcome
  await outcome
  if (latestChange === outcome) storage.remove('isUnsent')
}

/** Takes over what the service knows of the user's channels, or tells it what the user has here. */
export async function syncHomeChannels(): Promise<void> {
  const userId = currentUserId()
  const isUnsent = !latestChange && storage.getBoolean('isUnsent')
  const answer = repositories.account.getHomeChannels()
  try {
    await channels.renew(
      answer.then(({catalog, mine}) => lists => {
        const known = hasSameKeys(catalog, lists.catalog) ? lists : withCatalog(lists, catalog)
        const isNews = mine && !isUnsent && !isSameList(mine, known.mine)
        return isNews ? withMyChannels(known, mine) : known
      }),
    )
    const {mine} = await answer
    // As a change that changes nothing, it waits its turn.
    if ((!mine || isUnsent) && userId === currentUserId()) await change(lists => lists)
  } catch {
    // The channels of last time will do until the next start.
  }
}

function withCatalog(lists: HomeChannels, catalog: readonly HomeChannel[]): HomeChannels {
  if (catalog.length === 0) return lists
  writeJson(storage, 'catalog', catalog)
  return withMyChannels({...lists, catalog}, lists.mine)
}

function hasSameKeys(catalog: readonly HomeChannel[], other: readonly HomeChannel[]) {
  const keysOf = (channelList: readonly HomeChannel[]) => channelList.map(({key}) => key)
  return isSameList(keysOf(catalog), keysOf(other))
}

function readChannels(): HomeChannels {
  // Earlier catalogues listed a page of the community tab too.
  const stored = readList('catalog', isHomeChannel)?.filter(({key}) => key !== SPOTLIGHT_PAGE_KEY)
  return arrangeChannels(
    stored?.length ? stored : DEFAULT_HOME_CHANNELS,
    readList('order', isText),
    readList('others', isText) ?? [],
  )
}

function readList<Item>(key: string, isSound: (item: unknown) => item is Item): Item[] | null {
  const stored = readJson(storage, key)
  return Array.isArray(stored) ? stored.filter(isSound) : null
}

function isHomeChannel(channel: unknown): channel is HomeChannel {
  return isRecord(channel) && isText(channel.key)
}

onSignOut(() => {
  channels.restart(arrangeChannels(DEFAULT_HOME_CHANNELS, null))
  for (const key of storage.getAllKeys()) storage.remove(key)
})
