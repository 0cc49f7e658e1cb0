import {render} from '@testing-library/react'
import {coverOf} from '@/data/repositories/mappers/images'
import {CoverPicture} from './CoverPicture'

it.each([
  ['EXPLICIT', 'blur(40px)'],
  ['SAFE', ''],
])('shows the cover of a collection as its user wants to see what is %s', (status, filter) => {
  const cover = {url: 'https://m.example/a.jpg', notSafeForWorkStatus: status}
  const {container} = render(<CoverPicture cover={coverOf({cover})} />)
  expect(container.querySelector('img')?.style.filter).toBe(filter)
})
