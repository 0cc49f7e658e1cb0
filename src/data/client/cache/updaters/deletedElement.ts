import type {UpdaterCache} from '../config'
import {ELEMENT_ENTITY_TYPENAMES} from './elementTypenames'
import {asId, asIds, asLink, asRecord} from './input'
import {changePage, LISTS_OF_POSTS, takeOffList} from './lists'
import {takeOffProfile} from './profileLists'

const FIELDS_OF_POST = ['createdAt', 'owner', 'group', 'post']

export function removeElementsEverywhere(cache: UpdaterCache, variables: unknown) {
  const {userId, elementIds} = asRecord(variables)
  const ids = asIds(elementIds)
  const ownId = asId(userId)
  if (ownId !== undefined) {
    takeOffProfile(cache, ownId, ids)
    takeOffList(cache, 'allElements', {userId: ownId, order: 'LATEST'}, ids)
  }
  for (const id of ids) removeElement(cache, id)
}

/** Lists forget it by themselves. */
function removeElement(cache: UpdaterCache, id: string) {
  for (const typename of ELEMENT_ENTITY_TYPENAMES) {
    const key = `${typename}:${id}`
    handPostOn(cache, key)
    cache.removeEntity(key)
  }
}

/** Lists show a post by its first element. When that goes, the post stays with the next one. */
function handPostOn(cache: UpdaterCache, key: string) {
  const group = asLink(cache.readFieldByKey(key, 'group'))
  const members = group && cache.readFieldByKey(group, 'members')
  const next = Array.isArray(members) ? members.map(asLink).find(member => member !== key) : null
  if (!next) return

  const fields = FIELDS_OF_POST.map(name => [name, cache.readFieldByKey(key, name)])
  cache.writeEntityByKey(next, Object.fromEntries(fields))
  for (const list of LISTS_OF_POSTS.flatMap(name => cache.rootFieldKeys(name))) {
    changePage(cache, list, items => {
      const links = items.map(asLink)
      if (!links.includes(key) || links.includes(next)) return undefined
      return {
        items: items.map(item => (asLink(item) === key ? {__ref: next} : item)),
        countChange: 0,
      }
    })
  }
}
