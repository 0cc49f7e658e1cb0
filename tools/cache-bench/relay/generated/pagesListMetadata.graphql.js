/**
 * @generated SignedSource<<61982bff37fff99c6d419779e9b85f20>>
 * @lightSyntaxTransform
 */

/* eslint-disable */

'use strict'

var node = {
  argumentDefinitions: [],
  kind: 'Fragment',
  metadata: null,
  name: 'pagesListMetadata',
  selections: [
    {
      alias: null,
      args: null,
      kind: 'ScalarField',
      name: '__typename',
      storageKey: null,
    },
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
  type: 'ListMetadata',
  abstractKey: null,
}

node.hash = '2a2116ffe4e1b76c173340ce379c089d'

export default node
