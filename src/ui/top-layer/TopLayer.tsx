import type {ReactNode} from 'react'
import {useWayBack} from './useWayBack'

type TopLayerProps = {
  isOpen: boolean
  /** What lies below stays in use. */
  isBesideOthers?: boolean
}

/** Stands in each sheet and dialog. Phones themselves keep to the topmost one. */
export function TopLayer({isOpen}: TopLayerProps): ReactNode {
  useWayBack(isOpen)
  return null
}
