import {useState} from 'react'
import {type LayoutChangeEvent, useWindowDimensions} from 'react-native'
import {useAnimatedStyle, useSharedValue, withTiming} from 'react-native-reanimated'
import {useBackInstead} from '@/platform/pages/useBackInstead'

export const SIMILAR_PAGE_TRANSITION_MS = 280

/** Slides a page up over the one that it belongs to, and down again. */
export function useSimilarPage() {
  const window = useWindowDimensions()
  const [pageDistance, setPageDistance] = useState(window.height)
  const [isOpen, setOpen] = useState(false)
  const [wasOpened, setWasOpened] = useState(false)
  const progress = useSharedValue(0)

  function slideTo(place: number) {
    progress.set(withTiming(place, {duration: SIMILAR_PAGE_TRANSITION_MS}))
  }

  function open() {
    setWasOpened(true)
    setOpen(true)
    slideTo(1)
  }

  function close() {
    setOpen(false)
    slideTo(0)
  }
  useBackInstead(isOpen, close)

  return {
    isOpen,
    /** From then on it stays, with what it has loaded. */
    wasOpened,
    open,
    close,
    measurePage({nativeEvent}: LayoutChangeEvent) {
      // A hidden screen has no size.
      if (nativeEvent.layout.height > 0) setPageDistance(nativeEvent.layout.height)
    },
    belowStyle: useAnimatedStyle(() => ({
      opacity: 1 - progress.get(),
      transform: [{translateY: -progress.get() * pageDistance}],
    })),
    pageStyle: useAnimatedStyle(() => ({
      transform: [{translateY: (1 - progress.get()) * pageDistance}],
    })),
    /** For the page itself, which a finger can send back. */
    pageProps: {progress, pageDistance, onReturn: () => setOpen(false)},
  }
}
