import {refusal, service} from '@/data/repositories/testing/service'
import {act, cleanup, fireEvent, screen, waitFor} from '@testing-library/react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {clearGraphQLCache} from '@/data/client/graphqlClient'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {useUploadStore} from '@/features/uploads/uploadStore'
import {i18n} from '@/platform/localisation'
import {useTabBarStore} from '@/platform/tab-bar/tabBarStore'
import {renderScreen} from '@/ui/testing/renderScreen'
import {UserClusterScreen} from './UserClusterScreen'

const ADA = aUser('ada')
const KILN = {
  __typename: 'Cluster',
  id: 'kiln',
  name: 'Kiln',
  description: null,
  numberOfElements: 1,
  owner: {__typename: 'User', id: ADA.id, username: 'ada', avatarUrl: null},
  subClusters: {__typename: 'List', items: []},
}
const POT = {__typename: 'MediaElementTile', id: 'pot', aspectRatio: 1}
const meta = {__typename: 'ListMetadata', nextPageCursor: null}
const elements = {
  __typename: 'List',
  items: [{__typename: 'ClusterElement', id: 'in-kiln', element: POT}],
  meta,
}

beforeEach(async () => {
  await i18n.changeLanguage('en')
  service.reset()
  service.answers({ClusterDetails: {cluster: KILN}, GetClusterElementsUser: {elements}})
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(ADA)
})
afterEach(() => act(() => useSessionStore.getState().signOut()))

const open = (known = {}) =>
  renderScreen('UserClusterRoot', UserClusterScreen, {clusterId: 'kiln', ...known})
const press = async (name: string) => {
  const found = await screen.findAllByRole('button', {name})
  await act(async () => fireEvent.click(found.at(-1)!))
}
const pressInBar = (key: string) =>
  act(async () =>
    useTabBarStore
      .getState()
      .clusterActions?.find(action => action.key === key)
      ?.onPress(),
  )

it('has its name and the buttons of its owner before all else, and does then what they were pressed for', async () => {
  const details = Promise.withResolvers<object>()
  service.answers({ClusterDetails: details.promise})
  open({preview: {name: 'Kiln', isOwn: true}})
  expect(await screen.findByRole('heading', {name: 'Kiln'})).toBeTruthy()

  await pressInBar('add')
  expect(screen.queryByRole('dialog')).toBeNull()
  details.resolve({cluster: KILN})
  expect(await screen.findByRole('dialog')).toBeTruthy()
})

it('opens no menu over a search, or after a second try', async () => {
  const details = Promise.withResolvers<object>()
  service.answers({ClusterDetails: details.promise})
  open()
  await press('More')
  await press('Search')
  details.resolve({cluster: KILN})
  await press('Cancel')
  await screen.findByRole('button', {name: 'Photo'})
  expect(screen.queryByRole('dialog')).toBeNull()

  cleanup()
  clearGraphQLCache()
  const refused = Promise.withResolvers<object>()
  service.answers({ClusterDetails: refused.promise})
  open()
  await press('More')
  refused.resolve(refusal({code: 'BUSY'}))
  await screen.findByText('Please try again.')

  service.answers({ClusterDetails: {cluster: KILN}})
  await press('Retry')
  await screen.findByRole('button', {name: 'Photo'})
  expect(screen.queryByRole('dialog')).toBeNull()
})

it('is not taken for empty when its elements fail to come', async () => {
  service.answers({GetClusterElementsUser: refusal({code: 'BUSY'})})
  open()
  expect(await screen.findByText('Please try again.')).toBeTruthy()
  expect(screen.queryByText('Suggested elements')).toBeNull()

  service.answers({GetClusterElementsUser: {elements}})
  await press('Retry')
  expect(await screen.findByRole('button', {name: 'Photo'})).toBeTruthy()
})

it('shows what has been uploaded once its owner is through with arranging it', async () => {
  open()
  await screen.findByRole('button', {name: 'Photo'})
  await pressInBar('organize')
  const {enqueue, report} = useUploadStore.getState()
  const photo = {id: 'cup', kind: 'image', uri: 'file:///cup.jpg'} as const
  const asked = () => service.sent().filter(name => name === 'GetClusterElementsUser').length
  const before = asked()

  await act(async () => {
    enqueue({userId: ADA.id, clusterId: 'kiln', media: [photo], post: null})
    const {jobId} = useUploadStore.getState().records[0]!
    report({type: 'delivered', jobId, mediaKey: 'upload'})
    report({type: 'completed', jobIds: [jobId], at: Date.now()})
  })
  expect(asked()).toBe(before)
  await pressInBar('done')
  await waitFor(() => expect(asked()).toBe(before + 1))
})
