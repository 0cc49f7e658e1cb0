import type {ContentRepository} from '@/data/repositories/contracts/ContentRepository'
import {mockIntroContent} from '@/data/repositories/introContent'

export class MockContentRepository implements ContentRepository {
  getIntroContent() {
    return mockIntroContent
  }
}
