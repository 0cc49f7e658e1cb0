import {ThemeLottieView} from '@/ui/vector-animation'
import loaderAnimation from './loader.json'

const sizes = {small: 24, default: 48, large: 64}

type RefreshLoaderProps = {size?: keyof typeof sizes}

/** Dots that gather, spread and gather again. */
export function RefreshLoader({size = 'default'}: RefreshLoaderProps) {
  const side = sizes[size]
  return (
    <ThemeLottieView
      document={loaderAnimation}
      autoPlay
      loop
      style={{width: side, height: side}}
      testID="refresh-loader"
    />
  )
}
