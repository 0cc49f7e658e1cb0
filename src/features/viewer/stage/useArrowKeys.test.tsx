import {fireEvent, render} from '@testing-library/react'
import {Modal} from 'react-native'
import {useArrowKeys} from './useArrowKeys'

function Stage({isAsking = false, onTurn}: {isAsking?: boolean; onTurn: () => void}) {
  useArrowKeys(true, onTurn)
  return <Modal visible={isAsking} />
}

it('leaves arrow keys to a question above, and to the browser that goes back with them', () => {
  const onTurn = jest.fn()
  const press = (held = {}) => fireEvent.keyDown(document.body, {key: 'ArrowLeft', ...held})
  const {rerender} = render(<Stage onTurn={onTurn} />)
  // The browser itself does nothing then.
  expect(press()).toBe(false)
  press({altKey: true})
  rerender(<Stage isAsking onTurn={onTurn} />)
  press()
  expect(onTurn).toHaveBeenCalledTimes(1)
})
