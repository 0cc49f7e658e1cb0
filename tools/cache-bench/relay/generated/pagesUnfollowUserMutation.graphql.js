/**
 * @generated SignedSource<<9fca203d70aa165d1ef2c8a520f41d68>>
 * @lightSyntaxTransform
 */

/* eslint-disable */

'use strict'

var node = (function () {
  var v0 = [
      {
        defaultValue: null,
        kind: 'LocalArgument',
        name: 'input',
      },
    ],
    v1 = {
      alias: null,
      args: null,
      kind: 'ScalarField',
      name: '__typename',
      storageKey: null,
    },
    v2 = [
      {
        alias: null,
        args: null,
        concreteType: 'UserFollowMutation',
        kind: 'LinkedField',
        name: 'userFollow',
        plural: false,
        selections: [
          v1 /*:: as any*/,
          {
            alias: null,
            args: [
              {
                kind: 'Variable',
                name: 'input',
                variableName: 'input',
              },
            ],
            concreteType: 'MutationResponse',
            kind: 'LinkedField',
            name: 'delete',
            plural: false,
            selections: [
              v1 /*:: as any*/,
              {
                alias: null,
                args: null,
                kind: 'ScalarField',
                name: 'success',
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
      argumentDefinitions: v0 /*:: as any*/,
      kind: 'Fragment',
      metadata: null,
      name: 'pagesUnfollowUserMutation',
      selections: v2 /*:: as any*/,
      type: 'Mutation',
      abstractKey: null,
    },
    kind: 'Request',
    operation: {
      argumentDefinitions: v0 /*:: as any*/,
      kind: 'Operation',
      name: 'pagesUnfollowUserMutation',
      selections: v2 /*:: as any*/,
    },
    params: {
      cacheID: '10d0441116d8084e83fb0f6286d76e35',
      id: null,
      metadata: {},
      name: 'pagesUnfollowUserMutation',
      operationKind: 'mutation',
      text: 'mutation pagesUnfollowUserMutation(\n  $input: DeleteUserFollowInput!\n) {\n  userFollow {\n    __typename\n    delete(input: $input) {\n      __typename\n      success\n    }\n  }\n}\n',
    },
  }
})()

node.hash = '7114d0686f071bfc86e4a67fb8d588d1'

export default node
