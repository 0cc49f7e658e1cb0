import type {UserConnection} from '@/data/repositories/records/users'
import {repositories} from '@/data/repositories/repositories'
import {useTypedSearch} from '@/ui/lists'

export type Person = Pick<UserConnection, 'id' | 'name' | 'username' | 'avatar'>

/** Whom the user follows, or everybody who is found. */
export function usePeople(query: string) {
  const {found, isSearching, ...search} = useTypedSearch(query, findPeople)
  return {people: found ?? [], isLoading: isSearching, ...search}
}

async function findPeople(term: string): Promise<readonly Person[]> {
  if (!term) return repositories.profile.getFollowing()
  const {items} = await repositories.search.searchUsers(term, null)
  return items.map(({avatar = null, ...person}) => ({...person, avatar}))
}
