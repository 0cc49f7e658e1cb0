/**
 * @generated SignedSource<<c2052ecaff9ff168e7cde88bf6d80a25>>
 * @lightSyntaxTransform
 */

/* eslint-disable */

'use strict'

var node = (function () {
  var v0 = {
      alias: null,
      args: null,
      kind: 'ScalarField',
      name: '__typename',
      storageKey: null,
    },
    v1 = {
      alias: null,
      args: null,
      kind: 'ScalarField',
      name: 'aiGenerated',
      storageKey: null,
    },
    v2 = {
      alias: null,
      args: null,
      kind: 'ScalarField',
      name: 'notSafeForWorkStatus',
      storageKey: null,
    },
    v3 = {
      alias: null,
      args: null,
      kind: 'ScalarField',
      name: 'url',
      storageKey: null,
    },
    v4 = {
      alias: null,
      args: null,
      kind: 'ScalarField',
      name: 'width',
      storageKey: null,
    },
    v5 = {
      alias: null,
      args: null,
      kind: 'ScalarField',
      name: 'height',
      storageKey: null,
    },
    v6 = {
      alias: null,
      args: null,
      kind: 'ScalarField',
      name: 'blurHash',
      storageKey: null,
    }
  return {
    argumentDefinitions: [],
    kind: 'Fragment',
    metadata: null,
    name: 'pagesElementTileMedia',
    selections: [
      v0 /*:: as any*/,
      {
        kind: 'InlineFragment',
        selections: [
          v1 /*:: as any*/,
          v2 /*:: as any*/,
          v3 /*:: as any*/,
          v4 /*:: as any*/,
          v5 /*:: as any*/,
          v6 /*:: as any*/,
        ],
        type: 'StaticImage',
        abstractKey: null,
      },
      {
        kind: 'InlineFragment',
        selections: [
          v1 /*:: as any*/,
          v2 /*:: as any*/,
          v3 /*:: as any*/,
          v4 /*:: as any*/,
          v5 /*:: as any*/,
          v6 /*:: as any*/,
          {
            alias: null,
            args: null,
            concreteType: 'AnimatedVideo',
            kind: 'LinkedField',
            name: 'video',
            plural: false,
            selections: [
              v0 /*:: as any*/,
              v3 /*:: as any*/,
              {
                alias: null,
                args: null,
                kind: 'ScalarField',
                name: 'thumbnailUrl',
                storageKey: null,
              },
            ],
            storageKey: null,
          },
        ],
        type: 'AnimatedImage',
        abstractKey: null,
      },
      {
        kind: 'InlineFragment',
        selections: [
          v1 /*:: as any*/,
          v2 /*:: as any*/,
          v3 /*:: as any*/,
          {
            alias: null,
            args: null,
            kind: 'ScalarField',
            name: 'isStored',
            storageKey: null,
          },
          v4 /*:: as any*/,
          v5 /*:: as any*/,
          {
            alias: null,
            args: null,
            kind: 'ScalarField',
            name: 'duration',
            storageKey: null,
          },
          {
            alias: null,
            args: null,
            concreteType: 'VideoThumbnail',
            kind: 'LinkedField',
            name: 'thumbnail',
            plural: false,
            selections: [
              v0 /*:: as any*/,
              v3 /*:: as any*/,
              {
                alias: null,
                args: null,
                kind: 'ScalarField',
                name: 'hash',
                storageKey: null,
              },
            ],
            storageKey: null,
          },
          {
            alias: null,
            args: null,
            concreteType: 'MuxVideo',
            kind: 'LinkedField',
            name: 'mux',
            plural: false,
            selections: [
              v0 /*:: as any*/,
              {
                alias: null,
                args: null,
                kind: 'ScalarField',
                name: 'playbackUrl',
                storageKey: null,
              },
              {
                alias: null,
                args: [
                  {
                    kind: 'Literal',
                    name: 'quality',
                    value: 'LOW',
                  },
                ],
                kind: 'ScalarField',
                name: 'mp4Url',
                storageKey: 'mp4Url(quality:"LOW")',
              },
            ],
            storageKey: null,
          },
        ],
        type: 'Video',
        abstractKey: null,
      },
    ],
    type: 'Media',
    abstractKey: '__isMedia',
  }
})()

node.hash = '9614ca5d054f45c47dea153c85aa10c1'

export default node
