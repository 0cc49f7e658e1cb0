import {CombinedError} from '@urql/core'
import {operation} from '@/data/operations/document'
import type {CacheUpdater, FastCacheConfig} from './config'
import {aClient} from './testing/aClient'

type Plant = {__typename: 'Plant'; id: string; name: string; drops: number}
type Bed = {__typename: 'Bed'; plants: (Plant | null)[]; best: Plant | null}

const BedDocument = operation<{__typename: 'Query'; bed: Bed}, {place: string}>`
  query Bed($place: String!) {
    __typename
    bed(place: $place) {
      __typename
      plants { __typename id name drops }
      best { __typename id name drops }
    }
  }
`
const PlantDocument = operation<{plant: Omit<Plant, 'drops'> & {height?: number}}, {id: string}>`
  query Plant($id: ID!) { plant(id: $id) { __typename id name height } }
`
const KeeperDocument = operation<{plant: {keeper: string}}, {id: string}>`
  query Keeper($id: ID!) { plant(id: $id) { __typename id keeper } }
`
const WaterDocument = operation<{garden: {water: {drops: number}}}, {id: string; drops: number}>`
  mutation Water($id: ID!, $drops: Int!) { garden { water(id: $id, drops: $drops) { drops } } }
`
const LabelsDocument = operation<{labels: {text: string; plant: Partial<Plant>}[]}>`
  query Labels { labels { __typename text plant { __typename id drops } } }
`
const LabelOrderDocument = operation<{labels: {plant: Partial<Plant>}[]}>`
  query LabelOrder { labels { __typename text plant { __typename id } } }
`
const UprootDocument = operation<{garden: {uproot: boolean}}, {id: string}>`
  mutation Uproot($id: ID!) { garden { uproot(id: $id) } }
`
const RenameDocument = operation<{garden: {rename: Partial<Plant>}}, {id: string}>`
  mutation Rename($id: ID!) { garden { rename(id: $id) { __typename id name } } }
`

const water: CacheUpdater = (cache, variables, result) => {
  if (!result) return
  const key = `Plant:${String(variables?.id)}`
  const drops = cache.readFieldByKey(key, 'drops') as number
  cache.writeFieldByKey(key, 'drops', drops + Number(variables?.drops))
}
const config: FastCacheConfig = {
  optimistic: {'garden.water': () => ({drops: 1}), 'garden.uproot': () => true},
  updates: {
    'garden.water': water,
    'garden.uproot': (cache, variables, result) => {
      if (result) cache.removeEntity({__typename: 'Plant', id: variables?.id})
    },
  },
}

const aPlant = (id: string, drops = 0): Plant => ({__typename: 'Plant', id, name: id, drops})
const aBed = (...plants: Plant[]) => ({
  __typename: 'Query',
  bed: {__typename: 'Bed', plants, best: plants[0] ?? null},
})
const south = {place: 'south'}

function aGarden(...plants: Plant[]) {
  const garden = aClient(config)
  const bed = garden.watch(BedDocument, south)
  garden.answer(aBed(...plants))
  const drops = () => bed.latest().bed.plants.map(plant => plant?.drops)
  return {...garden, bed, drops}
}

describe('a question', () => {
  it.each([
    ['cache-first', [false], 0],
    ['cache-only', [false], 0],
    ['cache-and-network', [true, false], 1],
    ['network-only', [true, false], 1],
  ] as const)('that the cache can answer, asked %s', (policy, stale, requests) => {
    const {watch, bed, requests: waiting, answer} = aGarden(aPlant('fern'))
    bed.leave()
    const again = watch(BedDocument, south, policy)

    expect(waiting).toHaveLength(requests)
    if (requests) answer(aBed(aPlant('fern')))
    expect(again.seen.map(result => result.stale)).toEqual(stale)
    expect(again.latest()).toEqual(aBed(aPlant('fern')))
  })

  it('is answered from what other questions brought, unless a part is missing', () => {
    const {watch, read, requests, answer} = aGarden(aPlant('fern'))
    watch(PlantDocument, {id: 'fern'})
    expect(requests).toHaveLength(1)
    answer({plant: {__typename: 'Plant', id: 'fern', name: 'Old fern', height: 3}})

    expect(read(PlantDocument, {id: 'fern'})?.plant.height).toBe(3)
    expect(read(PlantDocument, {id: 'moss'})).toBeUndefined()
  })

  it('is sent once, however many ask, and never settled by the cache meanwhile', async () => {
    const {client, watch, requests, answer, change} = aGarden(aPlant('fern', 1))
    const fresh = client.query(BedDocument.node, south, {requestPolicy: 'network-only'}).toPromise()
    watch(BedDocument, south, 'cache-and-network')
    watch(BedDocument, south)
    expect(requests).toHaveLength(1)

    void change(WaterDocument, {id: 'fern', drops: 5})
    answer(aBed(aPlant('fern', 2)))
    expect((await fresh).data?.bed.plants[0]?.drops).toBe(7)
  })

  it('is sent though others are content with what the cache knows, which is nothing', () => {
    const {watch, requests} = aClient()
    watch(BedDocument, south, 'cache-only')
    watch(BedDocument, south)
    expect(requests).toHaveLength(1)
  })

  it('is sent again after its asker has left', () => {
    const {watch, requests} = aClient()
    watch(BedDocument, south).leave()
    watch(BedDocument, south)
    expect(requests).toHaveLength(2)
  })
})

describe('a change', () => {
  it('shows at once, in everything that holds the thing, and nothing else is touched', () => {
    const {bed, change, drops} = aGarden(aPlant('fern', 1), aPlant('moss', 1))
    const before = bed.latest().bed
    void change(WaterDocument, {id: 'fern', drops: 2})

    expect(drops()).toEqual([3, 1])
    expect(bed.latest().bed.best?.drops).toBe(3)
    expect(bed.latest().bed.plants[1]).toBe(before.plants[1])
    expect(bed.seen.at(-1)?.operation.context.requestPolicy).toBe('cache-only')
  })

  it('is taken back when the service refuses, and counted once when it agrees', () => {
    const {change, answer, drops} = aGarden(aPlant('fern', 1))
    void change(WaterDocument, {id: 'fern', drops: 2})
    answer(null, new CombinedError({networkError: new Error('drought')}))
    expect(drops()).toEqual([1])

    void change(WaterDocument, {id: 'fern', drops: 2})
    answer({garden: {water: {drops: 2}}})
    expect(drops()).toEqual([3])
  })

  it.each([
    ['first to last', [0, 0, 0]],
    ['last to first', [2, 1, 0]],
    ['the middle one first', [1, 0, 0]],
  ])('goes when refused, and others stay: %s', (_, order) => {
    const {change, requests, answer, drops} = aGarden(aPlant('fern', 0))
    for (const amount of [1, 10, 100]) void change(WaterDocument, {id: 'fern', drops: amount})
    expect(drops()).toEqual([111])

    let left = 111
    for (const place of order) {
      const [next] = requests.splice(place, 1)
      requests.unshift(next!)
      left -= Number(next!.variables?.drops)
      answer(null, new CombinedError({networkError: new Error('drought')}))
      expect(drops()).toEqual([left])
    }
  })

  it('does not take a lasting one beneath it away when it goes', () => {
    const {client, change, requests, answer, drops} = aGarden(aPlant('fern', 1))
    void change(WaterDocument, {id: 'fern', drops: 10})
    const [watering] = requests.splice(0)
    client.query(BedDocument.node, south, {requestPolicy: 'network-only'}).subscribe(() => {})
    answer(aBed(aPlant('fern', 5)))
    expect(drops()).toEqual([15])

    requests.push(watering!)
    answer(null, new CombinedError({networkError: new Error('drought')}))
    expect(drops()).toEqual([5])
  })

  it('without a rule of its own is known by the id of what it answers', () => {
    const {bed, change, answer} = aGarden(aPlant('fern'))
    void change(RenameDocument, {id: 'fern'})
    answer({garden: {rename: {__typename: 'Plant', id: 'fern', name: 'Tree fern'}}})
    expect(bed.latest().bed.plants[0]?.name).toBe('Tree fern')
  })

  it('reaches an answer that nobody watched meanwhile', () => {
    const {bed, watch, change, answer, read} = aGarden(aPlant('fern', 1))
    watch(PlantDocument, {id: 'moss'})
    answer(null)
    bed.leave()
    void change(WaterDocument, {id: 'fern', drops: 2})
    expect(read(BedDocument, south)?.bed.plants[0]?.drops).toBe(3)
  })

  it('never puts the new place of one thing together with the old place of another', () => {
    const {watch, answer, change} = aGarden(aPlant('fern', 1), aPlant('moss', 1))
    const place = (id: string) => ({__typename: 'Label', plant: aPlant(id, 1)})
    const label = (id: string) => ({...place(id), text: `This is ${id}`})
    const labels = watch(LabelsDocument, {})
    answer({labels: [label('fern'), label('moss')]})
    watch(LabelOrderDocument, {}, 'network-only')
    answer({labels: [place('moss'), place('fern')]})

    void change(WaterDocument, {id: 'fern', drops: 2})
    for (const {text, plant} of labels.latest().labels) expect(text).toBe(`This is ${plant.id}`)
  })

  it('that removes a thing clears it from lists and fields, and brings it back when refused', () => {
    const {bed, change, answer} = aGarden(aPlant('fern'), aPlant('moss'))
    void change(UprootDocument, {id: 'fern'})
    expect(bed.latest().bed).toMatchObject({plants: [{id: 'moss'}], best: null})

    answer(null, new CombinedError({networkError: new Error('deep roots')}))
    expect(bed.latest()).toEqual(aBed(aPlant('fern'), aPlant('moss')))
  })

  it('that removes a thing takes the entry about it along', () => {
    const {watch, answer, change} = aGarden(aPlant('fern'), aPlant('moss'))
    const labels = watch(LabelsDocument, {})
    const label = (id: string) => ({__typename: 'Label', text: id, plant: aPlant(id)})
    answer({labels: [label('fern'), label('moss')]})
    void change(UprootDocument, {id: 'fern'})
    expect(labels.latest().labels).toEqual([expect.objectContaining({text: 'moss'})])

    answer(null, new CombinedError({networkError: new Error('deep roots')}))
    expect(labels.latest().labels.map(({text}) => text)).toEqual(['fern', 'moss'])
  })

  it('gives no answer that the service has not given yet', () => {
    const {watch, change, answer, requests} = aGarden(aPlant('fern'))
    watch(PlantDocument, {id: 'fern'})
    answer({plant: {__typename: 'Plant', id: 'fern', name: 'fern', height: 3}})
    const details = watch(KeeperDocument, {id: 'fern'})
    const [question] = requests.splice(0)
    void change(UprootDocument, {id: 'fern'})
    answer(null, new CombinedError({networkError: new Error('deep roots')}))

    expect(question).toBeDefined()
    expect(details.seen).toEqual([])
  })

  it('outlives an older answer that comes after it, and no newer one', () => {
    const {bed, watch, change, requests, answer} = aGarden(aPlant('fern'), aPlant('moss'))
    watch(BedDocument, south, 'network-only')
    const [question] = requests.splice(0)
    void change(UprootDocument, {id: 'fern'})
    answer({garden: {uproot: true}})
    void change(RenameDocument, {id: 'moss'})
    answer({garden: {rename: {__typename: 'Plant', id: 'moss', name: 'Star moss'}}})

    requests.push(question!)
    answer(aBed(aPlant('fern'), aPlant('moss')))
    expect(bed.latest().bed.plants).toEqual([{...aPlant('moss'), name: 'Star moss'}])

    watch(BedDocument, south, 'network-only')
    answer(aBed(aPlant('fern'), aPlant('moss')))
    expect(bed.latest()).toEqual(aBed(aPlant('fern'), aPlant('moss')))
  })

  it('that removed a thing for good is not undone by its return elsewhere', () => {
    const {bed, watch, change, answer, read} = aGarden(aPlant('fern'), aPlant('moss'))
    void change(UprootDocument, {id: 'fern'})
    answer({garden: {uproot: true}})
    watch(BedDocument, {place: 'north'})
    answer(aBed(aPlant('fern')))

    expect(read(BedDocument, {place: 'north'})?.bed.plants).toHaveLength(1)
    expect(bed.latest().bed.plants).toHaveLength(1)
  })
})

describe('a bad answer', () => {
  const failed = (...paths: (string | number)[][]) =>
    new CombinedError({graphQLErrors: paths.map(path => ({message: 'frost', path}))})

  it.each([
    ['half a page', {__typename: 'Query', bed: {__typename: 'Bed'}}, undefined],
    ['a part that failed', aBed(), failed(['bed', 'best', 'name'])],
    ['nothing at all', null, undefined],
  ])('reaches the screen, and its gaps are not remembered: %s', (_, data, error) => {
    const {watch, requests, answer, change} = aClient(config)
    const bed = watch(BedDocument, south)
    answer(data, error)
    expect(bed.latest()).toEqual(data)
    void change(RenameDocument, {id: 'fern'})
    answer({garden: {rename: {__typename: 'Plant', id: 'fern', name: 'Fern'}}})
    bed.leave()

    watch(BedDocument, south)
    expect(requests).toHaveLength(1)
  })

  it('has no holes in its lists, and follows changes in those parts that did not fail', () => {
    const {watch, answer, change} = aClient(config)
    const bed = watch(BedDocument, south)
    const nameless = {...aPlant('fern'), name: null}
    const plants = [null, nameless, null]
    const data = {__typename: 'Query', bed: {__typename: 'Bed', plants, best: null}}
    answer(data, failed(['bed', 'plants', 0], ['bed', 'plants', 1, 'name']))
    expect(bed.latest().bed.plants).toEqual([nameless])
    void change(WaterDocument, {id: 'fern', drops: 2})
    expect(bed.latest().bed.plants).toEqual([{...nameless, drops: 2}])
  })

  it.each([
    ['text for an object', {plants: ['fern'], best: 'fern'}],
    ['an object for a list', {plants: aPlant('fern'), best: null}],
    ['an unknown type', {plants: [{...aPlant('x'), __typename: 'Weed'}], best: null}],
  ])('is no reason to fall over: %s', (_, bed) => {
    const {watch, answer, change, requests} = aClient(config)
    const {latest} = watch(BedDocument, south)
    const data = {__typename: 'Query', bed: {__typename: 'Bed', ...bed}}
    answer(data)
    void change(RenameDocument, {id: 'x'})
    expect(latest()).toEqual(data)
    expect(requests).toHaveLength(1)
  })
})
