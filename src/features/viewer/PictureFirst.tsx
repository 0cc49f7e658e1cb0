import {createContext, type ReactNode, startTransition, use, useEffect, useState} from 'react'

const FirstFrameContext = createContext({isThrough: true})

/** Around a viewer, whose first frame is for the picture that was tapped. */
export function PictureFirst({children}: {children: ReactNode}) {
  const [firstFrame] = useState({isThrough: false})
  return <FirstFrameContext value={firstFrame}>{children}</FirstFrameContext>
}

/** Whatever may come a moment after that picture. Pages that are drawn later have it at once. */
export function AfterPicture({children}: {children: ReactNode}): ReactNode {
  const firstFrame = use(FirstFrameContext)
  const [isDue, setDue] = useState(firstFrame.isThrough)

  useEffect(() => {
    if (isDue) return
    // Frames are shown right after these calls, thus before what the calls ask for.
    const frame = requestAnimationFrame(() => {
      firstFrame.isThrough = true
      startTransition(() => setDue(true))
    })
    return () => cancelAnimationFrame(frame)
  }, [isDue, firstFrame])
  return isDue ? children : null
}
