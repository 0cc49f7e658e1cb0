import {renderHook} from '@testing-library/react'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import '@/platform/localisation'
import type {ElementViewerSource} from '@/platform/pages/routeParams'
import {useElementMenu} from './useElementMenu'

const collection: ElementViewerSource = {kind: 'collection', collectionId: 'chairs'}
const presses = {onCopy() {}, onDislike() {}, onRemove() {}, onReport() {}}

it.each([
  ['a feed', undefined, true, 'copy | notInterested | report'],
  ['a collection', collection, true, 'copy | notInterested remove | report'],
  ['a collection that no longer has it', collection, false, 'copy | notInterested | report'],
  ['all elements', {kind: 'all-elements'}, true, 'copy | notInterested | delete | report'],
] as const)('offers for an element from %s what can be done there', (_, source, saved, menu) => {
  useSessionStore.getState().signIn(aUser('ines'))
  const {result} = renderHook(() => useElementMenu({...presses, source, saved}))
  const groups = result.current.map(group => group.map(({key}) => key).join(' '))
  expect(groups.filter(Boolean).join(' | ')).toBe(menu)
})
