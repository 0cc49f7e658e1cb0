import type {PhotoItem} from '@/platform/photos/photoLibrary'
import {durationText, refusalOf} from './picking'
import {toPublishMedia} from './toPublishMedia'

const anItem = (id: string, mediaType: PhotoItem['mediaType'] = 'photo'): PhotoItem => {
  return {id, uri: `file:///${id}`, filename: id, mediaType, width: 4, height: 3, duration: 0}
}
const photos = (count: number) => Array.from({length: count}, (_, at) => anItem(`photo-${at}`))
const video = anItem('clip', 'video')
const other = anItem('other')

it.each([
  ['a photo beside 19', {picked: photos(1), inPost: photos(18)}, other, null],
  ['a photo beside 20', {picked: photos(2), inPost: photos(18)}, other, 'maxImages'],
  ['a photo of the post', {picked: [], inPost: [other]}, other, 'alreadyAdded'],
  ['a video beside a photo', {picked: [], inPost: [other]}, video, 'videoAlone'],
  ['a video beside 20 photos', {picked: photos(20), inPost: []}, video, 'videoAlone'],
  ['a photo beside a video', {picked: [video], inPost: []}, other, 'videoAlone'],
  ['a second video', {picked: [video], inPost: []}, anItem('clip-2', 'video'), 'videoAlone'],
  ['a video alone', {picked: [], inPost: []}, video, null],
])('decides about %s', (_which, {picked, inPost}, item, refusal) => {
  expect(refusalOf(item, {picked, others: inPost.map(toPublishMedia)})).toBe(refusal)
})

it('tells durations in minutes and whole seconds', () => {
  expect([4.6, 59.6, 65.4, 754].map(durationText)).toEqual(['0:05', '1:00', '1:05', '12:34'])
})
