import {graphql} from 'relay-runtime'
export const ForYouDetailed = graphql`
  query pagesForYouDetailedQuery($userId: UserId!, $meta: ListMetadataInput!) {
    forYou: forYouElements(userId: $userId, meta: $meta) {
      __typename
      items {
        __typename
        recommendationContext {
          __typename
          slateId
        }
        element {
          ...pagesFeedElementTile @relay(mask: false)
        }
      }
      meta {
        __typename
        ...pagesListMetadata @relay(mask: false)
      }
    }
  }
`

export const GetFollowers = graphql`
  query pagesGetFollowersQuery(
    $followeeId: UserId!
    $userId: UserId!
    $meta: ListMetadataInput!
    $followerSearchTerm: String
  ) {
    userFollows(
      userId: $userId
      filters: {followeeId: $followeeId, followerSearchTerm: $followerSearchTerm}
      meta: $meta
    ) {
      __typename
      items {
        __typename
        followerId
        followeeId
        followee {
          __typename
          id
          avatarUrl
          fullName
          username
          isFollowed(followerId: $userId)
          verifiedProfile {
            __typename
            id
            slug
            name
            avatarUrl
            brand {
              __typename
              id
            }
          }
        }
        follower {
          __typename
          id
          avatarUrl
          fullName
          username
          isFollowed(followerId: $userId)
          verifiedProfile {
            __typename
            id
            slug
            name
            avatarUrl
            brand {
              __typename
              id
            }
          }
        }
      }
      meta {
        __typename
        ...pagesListMetadata @relay(mask: false)
      }
    }
  }
`

export const FollowUser = graphql`
  mutation pagesFollowUserMutation($input: CreateUserFollowInput!) {
    userFollow {
      __typename
      create(input: $input) {
        __typename
        success
      }
    }
  }
`

export const UnfollowUser = graphql`
  mutation pagesUnfollowUserMutation($input: DeleteUserFollowInput!) {
    userFollow {
      __typename
      delete(input: $input) {
        __typename
        success
      }
    }
  }
`

export const FeedElementTile = graphql`
  fragment pagesFeedElementTile on ElementTile {
    __typename
    id
    slateId
    shareUrl
    contentType
    isReadyToShow
    contentAccessibility
    owner {
      __typename
      id
      avatarUrl
      verifiedProfile {
        __typename
        id
        slug
        name
        avatarUrl
        brand {
          __typename
          id
        }
      }
    }
    source {
      __typename
      sourceUrl: url
    }
    product {
      __typename
      id
      name
      description
      availability
      listPrice {
        __typename
        value
        currency
      }
      salePrice {
        __typename
        value
        currency
      }
      brand {
        __typename
        id
        name
        slug
      }
      offers {
        __typename
        url
        domain
      }
      categories {
        __typename
        id
        slug
      }
    }
    ... on MediaElementTile {
      __typename
      hasMoreMedia
      generatedCaption {
        __typename
        text
      }
      media {
        __typename
        ...pagesElementTileMedia @relay(mask: false)
      }
      multipleMedia {
        __typename
        ...pagesElementTileMedia @relay(mask: false)
      }
    }
    ... on ProductElementTile {
      __typename
      name
      brand
      description
      price {
        __typename
        value
        currency
      }
      generatedCaption {
        __typename
        text
      }
      media {
        __typename
        ...pagesElementTileMedia @relay(mask: false)
      }
    }
    ... on WebsiteElementTile {
      __typename
      articleTitle: title
      articleDescription: description
      generatedCaption {
        __typename
        text
      }
      media {
        __typename
        ...pagesElementTileMedia @relay(mask: false)
      }
    }
    ... on TextElementTile {
      __typename
      text
      generatedCaption {
        __typename
        text
      }
    }
  }
`

export const ElementTileMedia = graphql`
  fragment pagesElementTileMedia on Media {
    __typename
    ... on StaticImage {
      __typename
      aiGenerated
      notSafeForWorkStatus
      url
      width
      height
      blurHash
    }
    ... on AnimatedImage {
      __typename
      aiGenerated
      notSafeForWorkStatus
      url
      width
      height
      blurHash
      video {
        __typename
        url
        thumbnailUrl
      }
    }
    ... on Video {
      __typename
      aiGenerated
      notSafeForWorkStatus
      url
      isStored
      width
      height
      duration
      thumbnail {
        __typename
        url
        hash
      }
      mux {
        __typename
        playbackUrl
        mp4Url(quality: LOW)
      }
    }
  }
`

export const ListMetadata = graphql`
  fragment pagesListMetadata on ListMetadata {
    __typename
    count
    nextPageCursor
    pageCursor
    pageSize
  }
`
