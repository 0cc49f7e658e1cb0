import type {ReactNode} from 'react'
import {useIsInFront} from '@/platform/pages/useIsInFront'
import {useWayBack} from '@/ui/top-layer'

/** Phones take away a screen that another covers. */
export function ScreenReach({children}: {children: ReactNode}): ReactNode {
  useWayBack(!useIsInFront())
  return children
}
