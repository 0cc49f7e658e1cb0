import {fireEvent, render, screen} from '@testing-library/react'
import {useState} from 'react'
import {Text} from 'react-native'
import {GestureHandlerRootView} from 'react-native-gesture-handler'
import {ElementCarouselTrack} from './ElementCarouselTrack'

const renderActive = (id: string, isActive: boolean) => isActive && <Text>{id}</Text>

function Track({ids}: {ids: string[]}) {
  const [index, setIndex] = useState(0)
  const row = {ids, index, firstPlace: 0, width: 400}
  return (
    <GestureHandlerRootView>
      <ElementCarouselTrack {...row} isFocused onIndexChange={setIndex} renderItem={renderActive} />
    </GestureHandlerRootView>
  )
}

it('rests on the last picture when the list loses another while the user goes there', async () => {
  const {rerender} = render(<Track ids={['kiln', 'glaze', 'clay']} />)
  fireEvent.keyDown(document.body, {key: 'ArrowRight'})
  fireEvent.keyDown(document.body, {key: 'ArrowRight'})
  rerender(<Track ids={['glaze', 'clay']} />)
  expect(await screen.findByText('clay')).toBeTruthy()
})
