import type {ContentRepository} from '../ContentRepository'
import {mockIntroContent} from '../introContent'

export class ApiContentRepository implements ContentRepository {
  getIntroContent() {
    return mockIntroContent
  }
}
