import {createReadStream, statSync} from 'node:fs'
import type {IncomingMessage, ServerResponse} from 'node:http'
import {extname, join, normalize} from 'node:path'
import {AssetRegistry} from 'react-native'
import {resolveMockAssetUrl} from '@/data/repositories/assetAddress'

const ROOT = join(__dirname, '../..')
const TYPES: Record<string, string> = {
  '.jpg': 'image/jpeg',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.mp4': 'video/mp4',
}

/** Turns the mock world's pictures, wherever they stand in an answer, into addresses of ours. */
export function withMediaAddresses(value: unknown, origin: string): unknown {
  if (typeof value === 'string') return mediaAddress(value, origin)
  if (Array.isArray(value)) return value.map(item => withMediaAddresses(item, origin))
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(
    Object.entries(value).map(([name, content]) => [name, withMediaAddresses(content, origin)]),
  )
}

function mediaAddress(text: string, origin: string): string {
  const number = resolveMockAssetUrl(text)
  if (number === null) return text
  const {httpServerLocation, name, type} = AssetRegistry.getAssetByID(number)
  return `${origin}/media${httpServerLocation}/${name}.${type}`
}

/** Pictures come as they are, whatever size the query asks for; videos also in parts. */
export function sendAsset(path: string, request: IncomingMessage, response: ServerResponse) {
  const file = join(ROOT, 'assets', normalize(`/${path}`))
  const size = statSync(file, {throwIfNoEntry: false})?.size
  const type = TYPES[extname(file)]
  if (size === undefined || !type) return void response.writeHead(404).end()

  const headers = {'Content-Type': type, 'Accept-Ranges': 'bytes'}
  const range = /^bytes=(\d+)-(\d*)$/.exec(request.headers.range ?? '')
  if (!range) {
    response.writeHead(200, {...headers, 'Content-Length': size})
    return void createReadStream(file).pipe(response)
  }
  const start = Number(range[1])
  const end = Math.min(Number(range[2] || size - 1), size - 1)
  if (start > end) return void response.writeHead(416, {'Content-Range': `bytes */${size}`}).end()
  const part = {'Content-Range': `bytes ${start}-${end}/${size}`, 'Content-Length': end - start + 1}
  response.writeHead(206, {...headers, ...part})
  createReadStream(file, {start, end}).pipe(response)
}
