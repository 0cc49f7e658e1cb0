import type {IntroContent} from '../records/intro'

export type ContentRepository = {
  getIntroContent(): IntroContent
}
