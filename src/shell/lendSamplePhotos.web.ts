import {Asset} from 'expo-asset'
import {frames, mocks, VIDEOS} from '@/data/mock/pictures'
import {provideSamplePhotos, type SamplePhoto} from '@/platform/photos/photoLibrary.fixtures'

/** Fills the browser's photo library with the mock world's pictures and videos. */
export function lendSamplePhotos() {
  provideSamplePhotos([
    ...[...mocks, ...Object.values(frames)].map(toPhoto),
    toVideo(VIDEOS.silent, 540, 720),
    toVideo(VIDEOS.withSound, 720, 540),
  ])
}

function toPhoto(picture: number): SamplePhoto {
  const {uri, name, type, width, height} = Asset.fromModule(picture)
  const size = {width: width ?? 0, height: height ?? 0}
  return {uri, filename: `${name}.${type}`, mediaType: 'photo', ...size, duration: 0}
}

function toVideo(video: number, width: number, height: number): SamplePhoto {
  const {uri, name, type} = Asset.fromModule(video)
  return {uri, filename: `${name}.${type}`, mediaType: 'video', width, height, duration: 6}
}
