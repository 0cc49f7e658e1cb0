import {type ReactNode, startTransition, useEffect, useState} from 'react'

/** For all that may come a moment after the picture that was tapped. */
export function AfterFirstFrame({children}: {children: ReactNode}): ReactNode {
  const [isDue, setDue] = useState(false)
  useEffect(() => {
    // Frames are shown right after these calls, thus before what the calls ask for.
    const frame = requestAnimationFrame(() => startTransition(() => setDue(true)))
    return () => cancelAnimationFrame(frame)
  }, [])
  return isDue ? children : null
}
