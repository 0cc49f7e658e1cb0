import type {ReactNode} from 'react'

type TopLayerProps = {
  isOpen: boolean
  /** What lies below stays in use. */
  isBesideOthers?: boolean
}

/** Stands in each sheet and dialog. Phones themselves keep to the topmost one. */
export const TopLayer: (props: TopLayerProps) => ReactNode = () => null
