import {assetNumber} from '@/platform/pictures/assetNumber'
import type {IntroContent} from './records/intro'

/** What the animated intro shows, the same whatever the data source. */
export const mockIntroContent: IntroContent = {
  flashCut: assetNumber(require('../../../assets/images/onboarding/intro/flash-cut.webp')),
  scatteredImages: [
    {
      id: 'yellow-top-left',
      image: assetNumber(
        require('../../../assets/images/onboarding/intro/frames/stop-flash-image-14.png'),
      ),
    },
    {
      id: 'yellow-top-right',
      image: assetNumber(
        require('../../../assets/images/onboarding/intro/frames/stop-flash-image-9.png'),
      ),
    },
    {
      id: 'yellow-bottom-left',
      image: assetNumber(
        require('../../../assets/images/onboarding/intro/frames/stop-flash-image-18.png'),
      ),
    },
    {
      id: 'yellow-bottom-right',
      image: assetNumber(
        require('../../../assets/images/onboarding/intro/frames/stop-flash-image-8.png'),
      ),
    },
    {
      id: 'green',
      image: assetNumber(
        require('../../../assets/images/onboarding/intro/frames/stop-flash-image-12.png'),
      ),
    },
    {
      id: 'red',
      image: assetNumber(
        require('../../../assets/images/onboarding/intro/frames/stop-flash-image-3.png'),
      ),
    },
    {
      id: 'blue',
      image: assetNumber(
        require('../../../assets/images/onboarding/intro/frames/stop-flash-image-4.png'),
      ),
    },
    {
      id: 'stop-flash',
      image: assetNumber(
        require('../../../assets/images/onboarding/intro/frames/hero-landing-image.png'),
      ),
    },
  ],
  stackImages: [
    assetNumber(require('../../../assets/images/onboarding/walkthrough/stack-image-1.png')),
    assetNumber(require('../../../assets/images/onboarding/walkthrough/stack-image-2.png')),
    assetNumber(require('../../../assets/images/onboarding/walkthrough/stack-image-3.png')),
  ],
  collections: [
    {
      id: 'warm-textures',
      image: assetNumber(require('../../../assets/images/onboarding/walkthrough/grid-image-1.png')),
      title: 'Warm textures',
      elementCount: 124,
    },
    {
      id: 'floral-studies',
      image: assetNumber(require('../../../assets/images/onboarding/walkthrough/grid-image-2.png')),
      title: 'Floral studies',
      elementCount: 302,
    },
    {
      id: 'fashion-week',
      image: assetNumber(require('../../../assets/images/onboarding/walkthrough/grid-image-3.png')),
      title: 'Fashion week',
      elementCount: 1200,
    },
    {
      id: 'studio-design',
      image: assetNumber(require('../../../assets/images/onboarding/walkthrough/grid-image-4.png')),
      title: 'Studio design',
      elementCount: 64,
    },
  ],
  slides: [
    {
      id: 'slide1',
      image: assetNumber(
        require('../../../assets/images/onboarding/walkthrough/slide-image-1.png'),
      ),
      aspectRatio: 226 / 314,
      caption: [
        {textKey: 'onboarding.slideCaptions.slide1.pill1', pill: true},
        {textKey: 'onboarding.slideCaptions.slide1.text2'},
        {textKey: 'onboarding.slideCaptions.slide1.pill3', pill: true},
      ],
    },
    {
      id: 'slide2',
      image: assetNumber(
        require('../../../assets/images/onboarding/walkthrough/slide-image-2.png'),
      ),
      aspectRatio: 226 / 314,
      caption: [
        {textKey: 'onboarding.slideCaptions.slide2.text1'},
        {textKey: 'onboarding.slideCaptions.slide2.pill2', pill: true},
        {textKey: 'onboarding.slideCaptions.slide2.text3'},
        {textKey: 'onboarding.slideCaptions.slide2.pill4', pill: true},
      ],
    },
    {
      id: 'slide3',
      image: assetNumber(
        require('../../../assets/images/onboarding/walkthrough/slide-image-3.png'),
      ),
      aspectRatio: 258 / 314,
      caption: [
        {textKey: 'onboarding.slideCaptions.slide3.pill1', pill: true},
        {textKey: 'onboarding.slideCaptions.slide3.text2'},
        {textKey: 'onboarding.slideCaptions.slide3.pill3', pill: true},
        {textKey: 'onboarding.slideCaptions.slide3.text4'},
        {textKey: 'onboarding.slideCaptions.slide3.pill5', pill: true},
      ],
    },
  ],
}
