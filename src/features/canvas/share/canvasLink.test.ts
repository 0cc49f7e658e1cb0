import {canvasLink} from './canvasLink'

it('names what a canvas shows, with every id as an address needs it', () => {
  const cluster = {source: 'cluster', clusterId: 'a&b', clusterName: 'A', requestAt: 1} as const

  expect(canvasLink(undefined, null)).toMatch(/\/canvas$/)
  expect(canvasLink(cluster, null)).toMatch(/\/canvas\?c=a%26b$/)
  expect(canvasLink(cluster, 'x/y')).toMatch(/\/canvas\?e=x%2Fy$/)
})
