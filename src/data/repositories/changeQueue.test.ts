import {createChangeQueue} from './changeQueue'

/** A service whose answers the test gives. */
function startQueue() {
  const requests: {value: string; accept: (answer?: string) => void; refuse: () => void}[] = []
  const shown: string[] = []
  const queue = createChangeQueue('', {
    send: value =>
      new Promise((resolve, reject) => {
        requests.push({value, accept: (answer = value) => resolve(() => answer), refuse: reject})
      }),
    show: value => shown.push(value),
  })
  const settle = async (act: () => void) => {
    act()
    await new Promise(resolve => setTimeout(resolve))
  }
  return {queue, requests, shown: () => shown.at(-1), settle}
}
const add = (letter: string) => (value: string) => value + letter

it('shows changes at once and sends them one after another', async () => {
  const {queue, requests, shown, settle} = startQueue()
  await settle(() => {
    void queue.change(add('a'))
    void queue.change(add('b'))
  })
  expect(shown()).toBe('ab')
  expect(requests.map(({value}) => value)).toEqual(['a'])

  await settle(() => requests[0]?.accept('A'))
  expect(shown()).toBe('Ab')
  expect(requests.map(({value}) => value)).toEqual(['a', 'Ab'])
})

it('takes back only the change that was refused', async () => {
  const {queue, requests, shown, settle} = startQueue()
  const outcomes: string[] = []
  await settle(() => {
    for (const letter of 'ab')
      void queue.change(add(letter)).then(outcome => outcomes.push(outcome))
  })
  await settle(() => requests[0]?.refuse())
  expect(shown()).toBe('b')
  await settle(() => requests[1]?.accept())
  expect(shown()).toBe('b')
  expect(outcomes).toEqual(['refused', 'saved'])
})

it('keeps what the service told in the meantime when it refuses a change', async () => {
  const {queue, requests, shown, settle} = startQueue()
  await settle(() => void queue.change(add('a')))
  queue.confirm(() => 'news')
  await settle(() => requests[0]?.refuse())
  expect(shown()).toBe('news')
})

it('lets an answer lie beneath what was saved after its question', async () => {
  const {queue, requests, shown, settle} = startQueue()
  let tellOld = () => {}
  void queue.renew(new Promise(resolve => (tellOld = () => resolve(() => 'old'))))
  await settle(() => void queue.change(add('a')))
  await settle(() => requests[0]?.accept())
  await settle(() => tellOld())
  expect(shown()).toBe('olda')
})

it('neither sends nor shows the changes of a user who has left', async () => {
  const {queue, requests, shown, settle} = startQueue()
  const dropped = {outcome: ''}
  await settle(() => {
    void queue.change(add('a'))
    void queue.change(add('b')).then(outcome => Object.assign(dropped, {outcome}))
  })
  await settle(() => queue.restart('new'))
  await settle(() => requests[0]?.accept())

  expect(shown()).toBe('new')
  expect(requests).toHaveLength(1)
  expect(dropped.outcome).toBe('dropped')
})
