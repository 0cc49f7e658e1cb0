import {join} from 'node:path'
import {createRequest, stringifyDocument} from '@urql/core'
import {documentsIn, hashes, operations} from '../../../scripts/hashes.cjs'
import {ForYouDetailedDocument} from './feeds'
import {OPERATION_NAMES} from './operationNames'
import {PERSISTED_HASHES} from './persistedHashes'

const sent = documentsIn(operations)
const documents = new Map([...sent, ...documentsIn(join(operations, 'unsent'))])

it('knows every document that the app sends by the hash of its text', () => {
  // When this fails, a document has changed: run `npm run hashes`.
  expect(PERSISTED_HASHES).toEqual(Object.fromEntries(hashes()))
})

// From the service itself. After a change agreed with it, the document's new hash belongs here.
it.each([
  ['GetAppConfig', 'd81603af28749fecd0b377f67ccab26d317e579f634e8fca64d9c85fee8c3e13'],
  ['CreateUpload', '3111623e53851458e56f4f433a29edc71d487c8517e12a4ae7f4ac6cc33eb32c'],
  ['RecordImpressions', '95e2f6ff8b7b7efdc9c2eb76f3eaca3088c9a35ae9cd66fab2666ff38df05e2c'],
  ['AutoTagKeywords', 'ce572decc4259d92b30fd3e4b0a5e420a452cc764afd87bffde0e5ee334d8bda'],
  ['MyViewHistory', '1df2521024572784a34c055dcf58d9bda6342c1823b41dc7cee70f8e0caefbc9'],
  ['DeleteClusters', '3023e8fdb007dc17c53fd09ec18c481151a90d3b29fddebaa5b40a9ab8a3a4b3'],
  ['SyncContactsBatch', 'c9a3ec5d5f3f903dd3546a043ad308c314f25e5896f80b405878fe2ee4a0d9d4'],
  [
    'GetForYouUserConfiguration',
    '968bab40df4f06c737849695be8d75a4c71bfafe70c415cda8e6f468bd5d2935',
  ],
])('sends %s under the hash that the service holds', (name, hash) => {
  expect(PERSISTED_HASHES[name]).toBe(hash)
})

it('names 80 queries and 63 mutations of the first contract', () => {
  const kinds = OPERATION_NAMES.map(name => documents.get(name)?.text.split(' ')[0])

  expect(kinds.filter(kind => kind === 'query')).toHaveLength(80)
  expect(kinds.filter(kind => kind === 'mutation')).toHaveLength(63)
  expect(OPERATION_NAMES).toEqual([...new Set(OPERATION_NAMES)].sort())
})

it('declares what each document reads and brings the fragments that it spreads', () => {
  for (const [name, {text}] of documents) {
    const [head = '', ...body] = text.split('\n')
    const rest = body.join('\n')

    expect(head).toMatch(new RegExp(`^(query|mutation) ${name}\\b`))
    expect(found(head, /\$(\w+)/g)).toEqual(found(rest, /\$(\w+)/g))
    expect(found(rest, /^fragment (\w+)/gm)).toEqual(found(rest, /\.{3}(\w+)/g))
  }
})

it('goes on the wire letter for letter, parsed once', () => {
  const {query} = createRequest(ForYouDetailedDocument.node, {userId: 'u-me', meta: {}})

  expect(stringifyDocument(query)).toBe(ForYouDetailedDocument.text)
  expect(query).toBe(ForYouDetailedDocument.node)
})

function found(text: string, pattern: RegExp) {
  return new Set(Array.from(text.matchAll(pattern), match => match[1]))
}
