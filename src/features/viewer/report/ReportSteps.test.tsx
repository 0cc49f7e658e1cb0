import {service} from '@/data/repositories/testing/service'
import {act, fireEvent, screen} from '@testing-library/react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {ReportSteps} from './ReportSteps'

beforeAll(() => i18n.changeLanguage('en'))

const press = (name: string) => act(async () => fireEvent.click(screen.getByRole('button', {name})))

function serviceSays(success: boolean) {
  const reportMany = {__typename: 'MutationResponse', success}
  service.answers({
    ReportManyElement: {element: {__typename: 'ElementMutationGroup', reportMany}},
  })
}

it('sends what is wrong with a caption, and thanks only if the service takes it', async () => {
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  useSessionStore.getState().signIn(aUser('ines'))
  renderScreen('ElementsViewer', () => (
    <ReportSteps
      isOpen
      elementId="lamp"
      onStep={() => {}}
      onClose={() => {}}
      onOpenContentFiltering={() => {}}
    />
  ))
  await press('Inaccurate caption')
  fireEvent.change(screen.getByRole('textbox'), {target: {value: ' No lamp '}})
  await press('Report')
  serviceSays(false)
  await press('Report')
  expect(await screen.findByText('Please try again.')).toBeTruthy()

  serviceSays(true)
  await press('Report')
  expect(await screen.findByText('Report received')).toBeTruthy()
  expect(service.inputOf('ReportManyElement')).toMatchObject({
    elementIds: ['lamp'],
    reason: 'caption',
    comment: 'No lamp',
  })
})
