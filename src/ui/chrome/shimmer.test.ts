import {joinShimmer, shimmerProgress} from './shimmer'

const aMoment = () => new Promise(resolve => setTimeout(resolve, 100))

it('sweeps while any skeleton is there, and starts afresh for the next', async () => {
  const leaveFirst = joinShimmer()
  const leaveSecond = joinShimmer()
  await aMoment()
  leaveFirst()
  const before = shimmerProgress.get()
  await aMoment()
  expect(shimmerProgress.get()).toBeGreaterThan(before)

  leaveSecond()
  const atRest = shimmerProgress.get()
  await aMoment()
  expect(shimmerProgress.get()).toBe(atRest)

  const leaveThird = joinShimmer()
  expect(shimmerProgress.get()).toBe(0)
  leaveThird()
})
