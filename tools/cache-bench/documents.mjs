// Four documents of the operation catalogue, in the exact form in which the app sends them.
export const ForYouDetailed = `query ForYouDetailed($userId: UserId!, $meta: ListMetadataInput!) {
  __typename
  forYou: forYouElements(userId: $userId, meta: $meta) {
    __typename
    items {
      __typename
      recommendationContext {
        __typename
        slateId
      }
      element {
        ...FeedElementTile
      }
    }
    meta {
      __typename
      ...ListMetadata
    }
  }
}

fragment FeedElementTile on ElementTile {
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
      ...ElementTileMedia
    }
    multipleMedia {
      __typename
      ...ElementTileMedia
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
      ...ElementTileMedia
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
      ...ElementTileMedia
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

fragment ElementTileMedia on Media {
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

fragment ListMetadata on ListMetadata {
  __typename
  count
  nextPageCursor
  pageCursor
  pageSize
}`

export const GetFollowers = `query GetFollowers($followeeId: UserId!, $userId: UserId!, $meta: ListMetadataInput!, $followerSearchTerm: String) {
  __typename
  userFollows(userId: $userId, filters: {followeeId: $followeeId, followerSearchTerm: $followerSearchTerm}, meta: $meta) {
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
      ...ListMetadata
    }
  }
}

fragment ListMetadata on ListMetadata {
  __typename
  count
  nextPageCursor
  pageCursor
  pageSize
}`

export const FollowUser = `mutation FollowUser($input: CreateUserFollowInput!) {
  __typename
  userFollow {
    __typename
    create(input: $input) {
      __typename
      success
    }
  }
}`

export const UnfollowUser = `mutation UnfollowUser($input: DeleteUserFollowInput!) {
  __typename
  userFollow {
    __typename
    delete(input: $input) {
      __typename
      success
    }
  }
}`
