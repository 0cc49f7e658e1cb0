import {act, render, screen} from '@testing-library/react'
import {createRef} from 'react'
import {Text} from 'react-native'
import {makeMutable} from 'react-native-reanimated'
import {Pager, type PagerHandle} from './Pager'

it('draws only the pages that are or were near, however many there are', () => {
  const pager = createRef<PagerHandle>()
  render(
    <Pager ref={pager} offset={makeMutable(0)}>
      {Array.from({length: 1_500}, (_, page) => (
        <Text key={page}>page {page}</Text>
      ))}
    </Pager>,
  )
  act(() => pager.current?.goToPage(900))

  expect(screen.getAllByText(/page/).map(page => page.textContent)).toEqual(
    [0, 1, 2, 898, 899, 900, 901, 902].map(page => `page ${page}`),
  )
})
