import {treatmentFor, useContentFilterStore} from '@/data/repositories/contentFiltering'
import {isRecord} from '@/platform/isRecord'
import {decorateOperations} from './scenarios'

/** Leaves out what the user chose to hide, as the service does for its own lists. */
export function withContentFilter<Repository extends object>(repository: Repository): Repository {
  return decorateOperations(repository, async result => filterValue(await result))
}

function filterValue(result: unknown): unknown {
  if (Array.isArray(result)) return result.filter(item => !isHidden(item))
  if (isRecord(result) && Array.isArray(result.items)) {
    return {...result, items: result.items.filter(item => !isHidden(item))}
  }
  return result
}

function isHidden(item: unknown): boolean {
  if (!isRecord(item)) return false
  const {settings} = useContentFilterStore.getState()
  const nsfw = typeof item.nsfw === 'string' ? item.nsfw : null
  return treatmentFor({nsfw, aiGenerated: item.aiGenerated === true}, settings) === 'Hide'
}
