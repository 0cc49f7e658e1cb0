import {awaitElement} from './awaitElement'

it('gives a video up after a quarter of an hour without an answer, a picture after a minute', async () => {
  for (const [kind, minutes] of [['image', 1] as const, ['video', 15] as const]) {
    const wait = jest.fn(async (_milliseconds: number) => {})
    const isOffline = () => Promise.reject(new Error('offline'))
    await expect(awaitElement(kind, isOffline, wait)).rejects.toThrow('does not show up')
    expect(wait.mock.calls.reduce((sum, [ms]) => sum + ms, 0)).toBe(minutes * 60_000)
  }
})
