import {mapChatUser} from './chat'
import {mapClusterListItem} from './clusters'
import {applyElementGroup, mapElementDetails} from './elementDetails'
import {mapElementTile, type ElementTileAnswer, type MediaAnswer} from './elements'
import {mapFollowingPage} from './feeds'
import {imageFromUrl} from './images'
import {mapProfileDetails} from './users'

const aPhoto = (photo: MediaAnswer = {}): MediaAnswer => ({
  __typename: 'StaticImage',
  url: 'a.jpg',
  width: 1200,
  height: 600,
  ...photo,
})
const aTile = (tile: Partial<ElementTileAnswer> = {}): ElementTileAnswer => ({
  __typename: 'MediaElementTile',
  id: 'el-1',
  media: aPhoto(),
  ...tile,
})

it.each([
  ['a bundled picture', 'mock-asset://12', 12],
  ['a web picture', 'https://media.test/a.jpg', {uri: 'https://media.test/a.jpg'}],
  ['no whole number', 'mock-asset://x', {uri: 'mock-asset://x'}],
  ['nothing', '', null],
])('takes the address of %s', (_what, url, image) => {
  expect(imageFromUrl(url)).toEqual(image)
})

describe('an element tile', () => {
  const poster = {__typename: 'Video', url: 'a.mp4', thumbnail: {url: 'poster.jpg'}}

  it.each<[string, ElementTileAnswer, object]>([
    ['has a shape', aTile(), {aspectRatio: 2, mediaCount: 1, isVideo: false}],
    ['without a width is square', aTile({media: aPhoto({width: null})}), {aspectRatio: 1}],
    ['without a height is square', aTile({media: aPhoto({height: 0})}), {aspectRatio: 1}],
    ['without media is empty', aTile({media: null}), {image: {uri: ''}, aspectRatio: 1}],
    ['of a video shows its poster', aTile({media: poster}), {image: {uri: 'poster.jpg'}}],
    [
      'of a video without a poster shows the video',
      aTile({media: {...poster, thumbnail: null}}),
      {image: {uri: 'a.mp4'}, isVideo: true},
    ],
    [
      'that moves but has no address shows its poster',
      aTile({media: {__typename: 'AnimatedImage', video: {thumbnailUrl: 'still.jpg'}}}),
      {image: {uri: 'still.jpg'}},
    ],
    ['hints at more media', aTile({hasMoreMedia: true}), {mediaCount: 2}],
    ['counts its media', aTile({multipleMedia: [1, 2, 3].map(() => aPhoto())}), {mediaCount: 3}],
    [
      'tells what is sensitive',
      aTile({media: aPhoto({notSafeForWorkStatus: 'EXPLICIT', aiGenerated: true})}),
      {nsfw: 'EXPLICIT', aiGenerated: true},
    ],
    [
      'of a note holds its words',
      aTile({__typename: 'TextElementTile', media: null, text: 'Hello'}),
      {text: {kind: 'note', body: 'Hello'}},
    ],
    [
      'of a link without a picture shows where it leads',
      aTile({__typename: 'WebsiteElementTile', media: null, source: {sourceUrl: 'https://x.test'}}),
      {text: {kind: 'url', body: 'https://x.test'}},
    ],
    [
      'of a link with a picture keeps its title',
      aTile({__typename: 'WebsiteElementTile', source: {url: 'https://x.test'}, articleTitle: 'X'}),
      {link: {url: 'https://x.test', articleTitle: 'X'}},
    ],
  ])('%s', (_rule, answer, expected) => {
    expect(mapElementTile(answer)).toMatchObject(expected)
  })

  it('leaves out what does not apply', () => {
    const tile = mapElementTile(aTile({media: aPhoto({notSafeForWorkStatus: 'SAFE'})}))
    expect(Object.keys(tile)).toEqual(['id', 'image', 'aspectRatio', 'mediaCount', 'isVideo'])
  })
})

describe('a saving session in the Following feed', () => {
  const follow = (cluster: object | null) =>
    mapFollowingPage({
      followingFeed: {
        items: [
          {
            startedAt: '2026-01-01',
            collaborator: {id: 'u-1', username: 'ines'},
            cluster: cluster && {id: 'c-1', name: 'Chairs', ...cluster},
            elementTiles: [aTile()],
          },
        ],
      },
    }).items[0]

  it('leads to its collection, which may borrow the first picture', () => {
    expect(follow({})).toMatchObject({
      id: 'u-1-2026-01-01',
      user: {fullName: 'ines'},
      target: {type: 'cluster', cluster: {id: 'c-1', cover: {uri: 'a.jpg'}}},
    })
  })

  it('leads to the profile when it was saved there', () => {
    expect(follow(null)?.target).toEqual({type: 'profile'})
    expect(follow({isPublicElementsCluster: true})?.target).toEqual({type: 'profile'})
  })
})

describe('an element in the viewer', () => {
  const aView = (element: Partial<ElementTileAnswer> = {}, view: object = {}) =>
    mapElementDetails(
      {elementView: {element: aTile(element), ...view}},
      {areSavedToLibrary: [true]},
    )

  it('prefers the streaming address of a video', () => {
    const video = {
      __typename: 'Video',
      url: 'mock-asset://4',
      thumbnail: {url: 'poster.jpg'},
    }
    expect(aView({media: video})).toMatchObject({
      images: [{uri: 'poster.jpg'}],
      video: {source: 4},
      saved: true,
    })
    const streamed = {...video, mux: {playbackUrl: 'a.m3u8'}}
    expect(aView({media: streamed}).video).toEqual({source: {uri: 'a.m3u8'}})
  })

  it('counts everybody who saved it but shows only faces', () => {
    const items = [{avatarUrl: 'a.jpg'}, {avatarUrl: ''}, {avatarUrl: 'c.jpg'}]
    const {connections} = aView({}, {topUserConnections: {items, meta: {count: 7}}})
    expect(connections?.avatars).toHaveLength(2)
    expect(connections?.count).toBe(7)
  })

  it('joins the pictures of its group', () => {
    const members = [
      {id: 'el-0', media: {url: '0.jpg'}},
      {id: 'el-bare'},
      {id: 'el-1', media: {url: '1.jpg'}},
    ]
    const group = {elementView: {element: {group: {members}}}}
    expect(applyElementGroup(aView(), group)).toMatchObject({
      images: [{uri: '0.jpg'}, {uri: '1.jpg'}],
      mediaElementIds: ['el-0', 'el-1'],
      mediaIndex: 1,
    })

    const outsider = aView({id: 'el-bare'})
    expect(applyElementGroup(outsider, group)).toBe(outsider)
    const note = aView({__typename: 'TextElementTile', media: null, text: 'Hello'})
    expect(applyElementGroup(note, group)).toBe(note)
  })
})

it('trusts the count of nested collections more than their list', () => {
  const subClusters = {items: [{}, {}], meta: {count: 0}}
  expect(mapClusterListItem({id: 'c', name: 'C', subClusters}).hasSubClusters).toBe(false)
  expect(mapClusterListItem({id: 'c', name: 'C'})).not.toHaveProperty('hasSubClusters')
})

it('never shows people as blocked by themselves', () => {
  const ines = {id: 'u-1', username: 'ines', isBlockedByUser: true}
  expect(mapProfileDetails(ines, 'u-1').isBlocked).toBe(false)
  expect(mapProfileDetails(ines, 'u-2').isBlocked).toBe(true)
})

it('takes an empty name for none, so that the user name stands in for it', () => {
  expect(mapChatUser({id: 'u-1', username: 'ines', fullName: '', name: ''})?.name).toBeNull()
})
