import {render} from '@testing-library/react'
import {
  createLucideIcon,
  ErrorIcon,
  GlobalIcon,
  HomeIcon,
  PlayIcon,
  VerifiedProfileIcon,
  WeChatIcon,
  Zap,
} from '.'

function draw(icon: React.ReactElement) {
  const svg = render(icon).container.querySelector('svg')!
  const paths = [...svg.querySelectorAll('path')]
  return {
    svg,
    paths,
    paints: paths.map(path => [path.getAttribute('fill'), path.getAttribute('stroke')]),
  }
}

it('gives the bolt its height by size and keeps its proportions', () => {
  const {svg} = draw(<Zap size={24} color="red" />)

  expect(svg.getAttribute('height')).toBe('24')
  expect(Number(svg.getAttribute('width'))).toBeCloseTo(18.95, 2)
})

it('fits the wide warning triangle into a square', () => {
  const {svg} = draw(<ErrorIcon size={20} />)

  expect([svg.getAttribute('width'), svg.getAttribute('height')]).toEqual(['20', '20'])
})

it.each([
  ['a plain house is an outline', () => <HomeIcon color="red" />, [['none', 'red']]],
  ['a focused house is filled too', () => <HomeIcon color="red" focused />, [['red', 'red']]],
  ['a play mark is white by itself', () => <PlayIcon />, [['#FFFFFF', 'none']]],
  [
    'WeChat keeps green eyes',
    () => <WeChatIcon color="white" />,
    [
      ['white', 'none'],
      ['#07C160', 'none'],
    ],
  ],
])('%s', (_, icon, paints) => {
  expect(draw(icon()).paints).toEqual(paints)
})

it('pales a muted globe without changing its colour', () => {
  const {paths} = draw(<GlobalIcon color="red" muted />)

  expect(paths[0]!.getAttribute('opacity')).toBe('0.2')
  expect(paths[0]!.getAttribute('stroke')).toBe('red')
})

it('paints each verified rosette with a gradient of its own', () => {
  const {container} = render(
    <>
      <VerifiedProfileIcon />
      <VerifiedProfileIcon />
    </>,
  )
  const ids = [...container.querySelectorAll('linearGradient')].map(gradient => gradient.id)
  const fills = [...container.querySelectorAll('path[fill^=url]')].map(path =>
    path.getAttribute('fill'),
  )

  expect(new Set(ids).size).toBe(2)
  expect(fills).toEqual(ids.map(id => `url(#${id})`))
})

it('keeps the drawn line of a stroke icon equally wide at every size', () => {
  const Dot = createLucideIcon('Dot', [['circle', {cx: 12, cy: 12, r: 1}]])
  const width = (size: number) =>
    draw(<Dot size={size} absoluteStrokeWidth />).svg.getAttribute('stroke-width')

  expect([width(48), width(12)]).toEqual(['1', '4'])
})
