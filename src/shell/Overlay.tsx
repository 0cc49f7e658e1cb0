import {type ReactNode, useEffect} from 'react'
import {ErrorBoundary} from '@/ui/chrome'

const PAUSE_MS = 1000

/** For what lies above the screens: where it fails it is gone for a moment, and they stay. */
export function Overlay({children}: {children: ReactNode}) {
  return (
    <ErrorBoundary renderFault={tryAgain => <Pause onEnd={tryAgain} />}>{children}</ErrorBoundary>
  )
}

function Pause({onEnd}: {onEnd: () => void}) {
  useEffect(() => {
    const timer = setTimeout(onEnd, PAUSE_MS)
    return () => clearTimeout(timer)
  }, [onEnd])
  return null
}
