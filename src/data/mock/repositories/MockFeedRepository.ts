import {ApiFeedRepository} from '@/data/repositories/api/ApiFeedRepository'

export class MockFeedRepository extends ApiFeedRepository {
  override async acknowledgeForYouViewed() {}
}
