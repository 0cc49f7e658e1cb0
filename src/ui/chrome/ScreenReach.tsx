import type {ReactNode} from 'react'

/** Phones take away a screen that another covers. */
export function ScreenReach({children}: {children: ReactNode}): ReactNode {
  return children
}
