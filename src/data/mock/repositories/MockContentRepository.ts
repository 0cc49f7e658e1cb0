import {ApiContentRepository} from '@/data/repositories/api/ApiContentRepository'

export class MockContentRepository extends ApiContentRepository {}
