/**
 * @generated SignedSource<<c93391b177646fe82f65698c76fb89c7>>
 * @lightSyntaxTransform
 */

/* eslint-disable */

'use strict'

var node = (function () {
  var v0 = {
      defaultValue: null,
      kind: 'LocalArgument',
      name: 'followeeId',
    },
    v1 = {
      defaultValue: null,
      kind: 'LocalArgument',
      name: 'followerSearchTerm',
    },
    v2 = {
      defaultValue: null,
      kind: 'LocalArgument',
      name: 'meta',
    },
    v3 = {
      defaultValue: null,
      kind: 'LocalArgument',
      name: 'userId',
    },
    v4 = {
      alias: null,
      args: null,
      kind: 'ScalarField',
      name: '__typename',
      storageKey: null,
    },
    v5 = {
      alias: null,
      args: null,
      kind: 'ScalarField',
      name: 'id',
      storageKey: null,
    },
    v6 = {
      alias: null,
      args: null,
      kind: 'ScalarField',
      name: 'avatarUrl',
      storageKey: null,
    },
    v7 = [
      v4 /*:: as any*/,
      v5 /*:: as any*/,
      v6 /*:: as any*/,
      {
        alias: null,
        args: null,
        kind: 'ScalarField',
        name: 'fullName',
        storageKey: null,
      },
      {
        alias: null,
        args: null,
        kind: 'ScalarField',
        name: 'username',
        storageKey: null,
      },
      {
        alias: null,
        args: [
          {
            kind: 'Variable',
            name: 'followerId',
            variableName: 'userId',
          },
        ],
        kind: 'ScalarField',
        name: 'isFollowed',
        storageKey: null,
      },
      {
        alias: null,
        args: null,
        concreteType: 'VerifiedProfile',
        kind: 'LinkedField',
        name: 'verifiedProfile',
        plural: false,
        selections: [
          v4 /*:: as any*/,
          v5 /*:: as any*/,
          {
            alias: null,
            args: null,
            kind: 'ScalarField',
            name: 'slug',
            storageKey: null,
          },
          {
            alias: null,
            args: null,
            kind: 'ScalarField',
            name: 'name',
            storageKey: null,
          },
          v6 /*:: as any*/,
          {
            alias: null,
            args: null,
            concreteType: 'Brand',
            kind: 'LinkedField',
            name: 'brand',
            plural: false,
            selections: [v4 /*:: as any*/, v5 /*:: as any*/],
            storageKey: null,
          },
        ],
        storageKey: null,
      },
    ],
    v8 = [
      {
        alias: null,
        args: [
          {
            fields: [
              {
                kind: 'Variable',
                name: 'followeeId',
                variableName: 'followeeId',
              },
              {
                kind: 'Variable',
                name: 'followerSearchTerm',
                variableName: 'followerSearchTerm',
              },
            ],
            kind: 'ObjectValue',
            name: 'filters',
          },
          {
            kind: 'Variable',
            name: 'meta',
            variableName: 'meta',
          },
          {
            kind: 'Variable',
            name: 'userId',
            variableName: 'userId',
          },
        ],
        concreteType: 'UserFollows',
        kind: 'LinkedField',
        name: 'userFollows',
        plural: false,
        selections: [
          v4 /*:: as any*/,
          {
            alias: null,
            args: null,
            concreteType: 'UserFollow',
            kind: 'LinkedField',
            name: 'items',
            plural: true,
            selections: [
              v4 /*:: as any*/,
              {
                alias: null,
                args: null,
                kind: 'ScalarField',
                name: 'followerId',
                storageKey: null,
              },
              {
                alias: null,
                args: null,
                kind: 'ScalarField',
                name: 'followeeId',
                storageKey: null,
              },
              {
                alias: null,
                args: null,
                concreteType: 'UserPublicProfile',
                kind: 'LinkedField',
                name: 'followee',
                plural: false,
                selections: v7 /*:: as any*/,
                storageKey: null,
              },
              {
                alias: null,
                args: null,
                concreteType: 'UserPublicProfile',
                kind: 'LinkedField',
                name: 'follower',
                plural: false,
                selections: v7 /*:: as any*/,
                storageKey: null,
              },
            ],
            storageKey: null,
          },
          {
            alias: null,
            args: null,
            concreteType: 'ListMetadata',
            kind: 'LinkedField',
            name: 'meta',
            plural: false,
            selections: [
              v4 /*:: as any*/,
              {
                alias: null,
                args: null,
                kind: 'ScalarField',
                name: 'count',
                storageKey: null,
              },
              {
                alias: null,
                args: null,
                kind: 'ScalarField',
                name: 'nextPageCursor',
                storageKey: null,
              },
              {
                alias: null,
                args: null,
                kind: 'ScalarField',
                name: 'pageCursor',
                storageKey: null,
              },
              {
                alias: null,
                args: null,
                kind: 'ScalarField',
                name: 'pageSize',
                storageKey: null,
              },
            ],
            storageKey: null,
          },
        ],
        storageKey: null,
      },
    ]
  return {
    fragment: {
      argumentDefinitions: [v0 /*:: as any*/, v1 /*:: as any*/, v2 /*:: as any*/, v3 /*:: as any*/],
      kind: 'Fragment',
      metadata: null,
      name: 'pagesGetFollowersQuery',
      selections: v8 /*:: as any*/,
      type: 'Query',
      abstractKey: null,
    },
    kind: 'Request',
    operation: {
      argumentDefinitions: [v0 /*:: as any*/, v3 /*:: as any*/, v2 /*:: as any*/, v1 /*:: as any*/],
      kind: 'Operation',
      name: 'pagesGetFollowersQuery',
      selections: v8 /*:: as any*/,
    },
    params: {
      cacheID: '42f7cf8b27bcf9b14562ff7418b89bac',
      id: null,
      metadata: {},
      name: 'pagesGetFollowersQuery',
      operationKind: 'query',
      text: 'query pagesGetFollowersQuery(\n  $followeeId: UserId!\n  $userId: UserId!\n  $meta: ListMetadataInput!\n  $followerSearchTerm: String\n) {\n  userFollows(userId: $userId, filters: {followeeId: $followeeId, followerSearchTerm: $followerSearchTerm}, meta: $meta) {\n    __typename\n    items {\n      __typename\n      followerId\n      followeeId\n      followee {\n        __typename\n        id\n        avatarUrl\n        fullName\n        username\n        isFollowed(followerId: $userId)\n        verifiedProfile {\n          __typename\n          id\n          slug\n          name\n          avatarUrl\n          brand {\n            __typename\n            id\n          }\n        }\n      }\n      follower {\n        __typename\n        id\n        avatarUrl\n        fullName\n        username\n        isFollowed(followerId: $userId)\n        verifiedProfile {\n          __typename\n          id\n          slug\n          name\n          avatarUrl\n          brand {\n            __typename\n            id\n          }\n        }\n      }\n    }\n    meta {\n      __typename\n      count\n      nextPageCursor\n      pageCursor\n      pageSize\n    }\n  }\n}\n',
    },
  }
})()

node.hash = '5135a89a50dd89b19865a54287476a10'

export default node
