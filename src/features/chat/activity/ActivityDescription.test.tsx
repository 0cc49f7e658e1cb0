import {render} from '@testing-library/react'
import {mapActivity} from '@/data/repositories/mappers/activity'
import {i18n} from '@/platform/localisation'
import {ActivityDescription} from './ActivityDescription'

it('tells an activity in its own words where it has some', async () => {
  await i18n.changeLanguage('en')
  const activity = mapActivity({
    __typename: 'ClusterCreateActivity',
    id: 'a',
    createdAt: '2026-01-01T00:00:00Z',
    creator: {id: 'ann', username: 'ann'},
    cluster: {id: 'lamps', name: 'Lamps'},
  })!
  const {container, rerender} = render(<ActivityDescription entry={activity} />)
  expect(container.textContent).toBe('Created Lamps')

  const words = 'Lit {{count}} lamps'
  rerender(<ActivityDescription entry={{...activity, descriptionText: words}} />)
  expect(container.textContent).toBe(words)
})
