import {repositories} from '../repositories'
import {aUser} from '../testing/aUser'
import {refreshSessionUser} from './refreshSessionUser'
import {useSessionStore} from './sessionStore'

const ada = aUser('ada', {fullName: 'Ada'})

function answerLater() {
  const answers = [Promise.withResolvers<typeof ada>(), Promise.withResolvers<typeof ada>()]
  const getMe = jest.fn<Promise<typeof ada>, []>()
  repositories.feed.getMe = getMe
  for (const {promise} of answers) getMe.mockReturnValueOnce(promise)
  return {getMe, older: answers[0]!, newer: answers[1]!}
}
const nameShown = () => useSessionStore.getState().user?.fullName

beforeEach(() => useSessionStore.getState().signIn(ada))

it('asks once for all who ask, and lets only the newest of forced answers count', async () => {
  const {getMe, older, newer} = answerLater()
  const first = refreshSessionUser()
  expect(refreshSessionUser()).toBe(first)
  const forced = refreshSessionUser({force: true})
  expect(getMe).toHaveBeenCalledTimes(2)

  newer.resolve({...ada, fullName: 'Ada Lovelace'})
  await forced
  older.resolve({...ada, fullName: 'Ada Byron'})
  await first
  expect(nameShown()).toBe('Ada Lovelace')
})

it('gives the answer about one user to no other', async () => {
  const {older} = answerLater()
  const refresh = refreshSessionUser()
  useSessionStore.getState().signOut()
  useSessionStore.getState().signIn({...ada, id: 'ben', fullName: 'Ben'})

  older.resolve({...ada, fullName: 'Ada Lovelace'})
  await refresh
  expect(nameShown()).toBe('Ben')
})
