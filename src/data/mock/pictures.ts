import {assetNumber} from '@/platform/pictures/assetNumber'

export const slides = [
  assetNumber(require('../../../assets/images/onboarding/walkthrough/slide-image-1.png')),
  assetNumber(require('../../../assets/images/onboarding/walkthrough/slide-image-2.png')),
  assetNumber(require('../../../assets/images/onboarding/walkthrough/slide-image-3.png')),
] as const

export const grid = [
  assetNumber(require('../../../assets/images/onboarding/walkthrough/grid-image-1.png')),
  assetNumber(require('../../../assets/images/onboarding/walkthrough/grid-image-2.png')),
  assetNumber(require('../../../assets/images/onboarding/walkthrough/grid-image-3.png')),
  assetNumber(require('../../../assets/images/onboarding/walkthrough/grid-image-4.png')),
] as const

export const stack = [
  assetNumber(require('../../../assets/images/onboarding/walkthrough/stack-image-1.png')),
  assetNumber(require('../../../assets/images/onboarding/walkthrough/stack-image-2.png')),
  assetNumber(require('../../../assets/images/onboarding/walkthrough/stack-image-3.png')),
] as const

export const mocks = [
  assetNumber(require('../../../assets/images/mock/mock-1.jpg')),
  assetNumber(require('../../../assets/images/mock/mock-2.jpg')),
  assetNumber(require('../../../assets/images/mock/mock-3.jpg')),
  assetNumber(require('../../../assets/images/mock/mock-4.jpg')),
  assetNumber(require('../../../assets/images/mock/mock-5.jpg')),
  assetNumber(require('../../../assets/images/mock/mock-6.jpg')),
  assetNumber(require('../../../assets/images/mock/mock-7.jpg')),
  assetNumber(require('../../../assets/images/mock/mock-8.jpg')),
] as const

export const frames = {
  hero: assetNumber(
    require('../../../assets/images/onboarding/intro/frames/hero-landing-image.png'),
  ),
  flash3: assetNumber(
    require('../../../assets/images/onboarding/intro/frames/stop-flash-image-3.png'),
  ),
  flash4: assetNumber(
    require('../../../assets/images/onboarding/intro/frames/stop-flash-image-4.png'),
  ),
  flash8: assetNumber(
    require('../../../assets/images/onboarding/intro/frames/stop-flash-image-8.png'),
  ),
  flash9: assetNumber(
    require('../../../assets/images/onboarding/intro/frames/stop-flash-image-9.png'),
  ),
  flash12: assetNumber(
    require('../../../assets/images/onboarding/intro/frames/stop-flash-image-12.png'),
  ),
  flash14: assetNumber(
    require('../../../assets/images/onboarding/intro/frames/stop-flash-image-14.png'),
  ),
}

/** Faces of the mock people, in their order. */
export const AVATARS = [
  assetNumber(require('../../../assets/images/avatars/contact-avatar-1.jpg')),
  assetNumber(require('../../../assets/images/avatars/contact-avatar-2.jpg')),
  assetNumber(require('../../../assets/images/avatars/contact-avatar-3.jpg')),
  assetNumber(require('../../../assets/images/avatars/contact-avatar-4.jpg')),
] as const

export const VIDEOS = {
  silent: assetNumber(require('../../../assets/videos/mock-element-video.mp4')),
  withSound: assetNumber(require('../../../assets/videos/mock-element-video-audio.mp4')),
}
