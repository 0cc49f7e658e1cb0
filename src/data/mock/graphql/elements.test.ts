import {mockElementDetails} from '../elementView/details'
import {SEEDS} from '../seeds'
import {MOCK_ANSWERS} from './answers'

it('opens a video of the explore page as a video, and a link with its address', () => {
  MOCK_ANSWERS.CategoryElements?.resolve({categoryId: 'art'})
  MOCK_ANSWERS.ForYouDetailed?.resolve({})

  expect(mockElementDetails('art-0-1')).toMatchObject({isVideo: true, images: [expect.anything()]})
  expect(mockElementDetails('foryou-0-3').sourceUrl).toBe(SEEDS[3]?.link?.url)
})
