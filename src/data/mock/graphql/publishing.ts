import {Asset} from 'expo-asset'
import {searchTopics, suggestedTopics} from '../communities/topics'
import {textOf} from '../paging'
import {SEED_POOL, seedFrom} from '../seeds'
import {mockStringHash} from '../stringHash'
import {answeredAfter} from './resolvers'

export const publishingResolvers = answeredAfter(300, {
  LinkPreview: ({url}) => ({linkPreview: linkPreview(textOf(url))}),
  SuggestedTopics: ({title, body}) => ({
    suggestedTopics: suggestedTopics(`${textOf(title)} ${textOf(body)}`),
  }),
  SearchTopics: ({keyword}) => ({searchTopics: searchTopics(textOf(keyword))}),
})

/** The page's name is read from its address: nothing is fetched. */
function linkPreview(url: string) {
  const [, host = '', path = ''] = /^https?:\/\/([^/?#]+)([^?#]*)/.exec(url) ?? []
  const lastPart = path.split('/').findLast(Boolean) ?? ''
  const words = lastPart.replace(/\.\w+$/, '').replaceAll(/[-_]+/g, ' ')
  const picture = seedFrom(SEED_POOL, mockStringHash(url)).image
  return {
    url,
    text: words || host || null,
    imageUrls: host ? [Asset.fromModule(picture).uri] : [],
    hasVideo: false,
    author: host || null,
  }
}
