/** @jest-environment node */
import {CategoriesDocument} from '@/data/operations/explore'
import {loadClient} from '../testing/loadClient'
import {sendJson, startServer, stopServers} from '../testing/startServer'
import {originOf} from './addresses'

afterEach(stopServers)

it('loads pictures from elsewhere once they keep failing, and names them so in every answer', async () => {
  const broken = await startServer((_, response) => void response.writeHead(503).end())
  const spare = await startServer((_, response) => void response.writeHead(404).end())
  const [primary, secondary] = [originOf(broken.url), originOf(spare.url)]
  const api = await startServer((_, response) =>
    sendJson(response, {data: {categories: {items: [{id: '1', name: `${primary}/1.jpg`}]}}}),
  )
  const {gql} = loadClient({urls: [api.url], mediaOrigins: [primary, secondary]})
  const media = jest.requireActual<typeof import('./mediaEndpoints')>('./mediaEndpoints')

  for (let failure = 1; failure <= 4; failure++) media.reportMediaError()
  expect(broken.requests).toHaveLength(0)
  media.reportMediaError()
  await media.mediaPool?.settled

  expect(media.mediaUrl(`${primary}/1.jpg`)).toBe(`${secondary}/1.jpg`)
  expect(media.canonicalMediaUrl(`${secondary}/1.jpg`)).toBe(`${primary}/1.jpg`)
  expect(media.mediaUrl('https://elsewhere.example/1.jpg')).toBe('https://elsewhere.example/1.jpg')
  const {categories} = await gql(CategoriesDocument, {})
  expect(categories?.items[0]?.name).toBe(`${secondary}/1.jpg`)
})
