import {createLucideIcon} from '@/ui/icons'

export const ArrowLeftIcon = createLucideIcon('ArrowLeft', [
  ['path', {d: 'm12 19-7-7 7-7'}],
  ['path', {d: 'M19 12H5'}],
])
