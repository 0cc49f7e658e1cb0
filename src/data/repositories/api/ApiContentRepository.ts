import type {ContentRepository} from '../contracts/ContentRepository'
import {mockIntroContent} from '../introContent'

export class ApiContentRepository implements ContentRepository {
  getIntroContent() {
    return mockIntroContent
  }
}
