/**
 * @generated SignedSource<<0a832e97ba2325e42149582461d12e07>>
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
            name: 'create',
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
      name: 'pagesFollowUserMutation',
      selections: v2 /*:: as any*/,
      type: 'Mutation',
      abstractKey: null,
    },
    kind: 'Request',
    operation: {
      argumentDefinitions: v0 /*:: as any*/,
      kind: 'Operation',
      name: 'pagesFollowUserMutation',
      selections: v2 /*:: as any*/,
    },
    params: {
      cacheID: '698b7eb3377561140dedd5b0dd2c781a',
      id: null,
      metadata: {},
      name: 'pagesFollowUserMutation',
      operationKind: 'mutation',
      text: 'mutation pagesFollowUserMutation(\n  $input: CreateUserFollowInput!\n) {\n  userFollow {\n    __typename\n    create(input: $input) {\n      __typename\n      success\n    }\n  }\n}\n',
    },
  }
})()

node.hash = '22191cda68961810290245b5a3696837'

export default node
