import {type ReactNode, useLayoutEffect, useRef} from 'react'
import {coverBelow} from './coverBelow'
import {enterLayer} from './enterLayer'

type TopLayerProps = {isOpen: boolean; isBesideOthers?: boolean}

/** Keeps the focus in the sheet or dialog around it, and gives it back when that has gone. */
export function TopLayer({isOpen, isBesideOthers = false}: TopLayerProps): ReactNode {
  const place = useRef<HTMLElement>(null)

  useLayoutEffect(() => {
    const layer = layerAround(place.current)
    if (layer) return enterLayer(layer, place.current!.parentElement!)
  }, [])

  useLayoutEffect(() => {
    const layer = layerAround(place.current)
    if (layer && isOpen && !isBesideOthers) return coverBelow(layer)
  }, [isOpen, isBesideOthers])

  return <span ref={place} hidden />
}

const LAYER = '[role="dialog"], [aria-modal="true"]'

function layerAround(place: Element | null): HTMLElement | null {
  // Sheets measure an inert copy of themselves.
  return place?.closest('[inert]') ? null : (place?.closest<HTMLElement>(LAYER) ?? null)
}
