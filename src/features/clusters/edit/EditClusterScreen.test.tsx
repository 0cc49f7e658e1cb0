import {service} from '@/data/repositories/testing/service'
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import type {ClusterDetailsInfo} from '@/data/repositories/records/clusters'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {EditClusterForm} from './EditClusterForm'
import {EditClusterScreen} from './EditClusterScreen'

it('saves what was changed, and nothing over what may be newer', async () => {
  await i18n.changeLanguage('en')
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ada'))
  const owner = {__typename: 'User', id: aUser('ada').id, username: 'ada', avatarUrl: null}
  const kiln = {__typename: 'Cluster', id: 'kiln', name: 'Kiln', description: 'Old words', owner}
  service.answers({
    ClusterDetails: {cluster: kiln},
    EditCluster: {cluster: {edit: {__typename: 'Cluster', id: 'kiln', name: 'Oven'}}},
  })
  renderScreen('EditCluster', EditClusterScreen, {clusterId: 'kiln'})
  const name = await screen.findByRole('textbox', {name: 'Collection name'})
  fireEvent.change(name, {target: {value: ' Oven '}})
  await act(async () => fireEvent.click(screen.getByRole('button', {name: 'Done'})))
  await waitFor(() => expect(service.sent()).toContain('EditCluster'))
  expect(service.inputOf('EditCluster')).toEqual({id: 'kiln', name: 'Oven'})
})

it('stays for what is typed while the rest is being saved', async () => {
  await i18n.changeLanguage('en')
  const {promise, resolve} = Promise.withResolvers<never>()
  const update = jest.spyOn(repositories.cluster, 'updateCluster').mockReturnValue(promise)
  const onSaved = jest.fn()
  const kiln = {id: 'kiln', name: 'Kiln', description: ''} as ClusterDetailsInfo
  renderScreen('EditCluster', () => <EditClusterForm cluster={kiln} onSaved={onSaved} />)
  const rename = (name: string) =>
    fireEvent.change(screen.getByRole('textbox', {name: 'Collection name'}), {
      target: {value: name},
    })
  const pressDone = () =>
    act(async () => fireEvent.click(screen.getByRole('button', {name: 'Done'})))

  rename('Oven')
  await pressDone()
  rename('Ovens')
  await act(async () => resolve(undefined as never))
  expect(onSaved).not.toHaveBeenCalled()

  await pressDone()
  expect(update).toHaveBeenLastCalledWith('kiln', {name: 'Ovens'})
  expect(onSaved).toHaveBeenCalledTimes(1)
})
