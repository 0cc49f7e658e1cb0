import {treatmentFor} from './contentFiltering'
import {mapContentFiltering} from './mappers/account'

it('treats an element as the strictest of its levels says', () => {
  const settings = {explicit: 'Hide', suggestive: 'Blur', aiGenerated: 'Show'} as const
  expect(treatmentFor({nsfw: 'SUGGESTIVE', aiGenerated: true}, settings)).toBe('Blur')
  expect(treatmentFor({nsfw: 'EXPLICIT', aiGenerated: true}, settings)).toBe('Hide')
  expect(treatmentFor({aiGenerated: false}, {...settings, aiGenerated: 'Hide'})).toBe('Show')
})

it('reads a level that it does not know as the default', () => {
  const stored = {explicit: 'SHOW', suggestive: 'TINT', aiGenerated: 'HIDE'}
  expect(mapContentFiltering({contentFilteringSettings: stored})).toEqual({
    explicit: 'Show',
    suggestive: 'Blur',
    aiGenerated: 'Hide',
  })
  expect(mapContentFiltering({contentFilteringSettings: null}).explicit).toBe('Blur')
})
