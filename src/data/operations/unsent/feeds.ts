import {operation} from '../document'
import {forYouUserConfigurationFields, type ForYouUserConfigurationFields} from '../feeds'

export const ConfigureUserForYouFeedDocument = operation<
  {forYou: {configureFeed: ForYouUserConfigurationFields}},
  {userId: string; performMitigations: boolean; lastViewedElementId?: string | null}
>`
  mutation ConfigureUserForYouFeed(
    $userId: UserId!
    $performMitigations: Boolean!
    $lastViewedElementId: ElementId
  ) {
    forYou {
      configureFeed(
        userId: $userId
        performMitigations: $performMitigations
        lastViewedElementId: $lastViewedElementId
      ) {
        ...ForYouUserConfigurationFields
      }
    }
  }
  ${forYouUserConfigurationFields}
`

export const ForYouDefaultTopicsDocument = operation<
  {
    topicCategories: {
      items: {
        id: string
        name: string
        clusters: {items: {id: string; name: string; isSelectedByUser: boolean}[]} | null
      }[]
    } | null
  },
  {userId: string}
>`
  query ForYouDefaultTopics($userId: UserId!) {
    __typename
    topicCategories(meta: {pageSize: 10}) {
      __typename
      items {
        __typename id name
        clusters(count: 20) {
          __typename
          items { __typename id name isSelectedByUser(userId: $userId) }
        }
      }
    }
  }
`

export const GetMySelectedTopicCountDocument = operation<{
  me: {id: string; forYouUserConfiguration: {selectedTopicCount: number} | null}
}>`
  query GetMySelectedTopicCount {
    me { __typename id forYouUserConfiguration { __typename selectedTopicCount } }
  }
`
