import '@/data/repositories/testing/service'
import {fireEvent, screen} from '@testing-library/react'
import {renderScreen} from '@/ui/testing/renderScreen'
import {PinBoardPanel} from './PinBoardPanel'

it('waits for the pinned items, then offers others and a way to more', async () => {
  const onPress = jest.fn()
  const noop = () => {}
  const board = (loading: boolean) => () => (
    <PinBoardPanel
      visible
      loading={loading}
      labels={{title: 'Topics', others: 'More', othersHint: ''}}
      mine={['art']}
      others={['film']}
      titleOf={key => key}
      isFixed={() => false}
      activeKey={null}
      footer={{label: 'Suggest a topic', onPress}}
      onClose={noop}
      onSelect={noop}
      onAdd={noop}
      onRemove={noop}
      onReorder={noop}
    />
  )
  const {unmount} = renderScreen('Home', board(true))
  await screen.findAllByText('Topics')
  expect(screen.queryByRole('button', {name: 'art'})).toBeNull()
  unmount()

  renderScreen('Home', board(false))
  await screen.findByRole('button', {name: 'art'})
  fireEvent.click(screen.getByRole('button', {name: 'Suggest a topic'}))
  expect(onPress).toHaveBeenCalledTimes(1)
})
