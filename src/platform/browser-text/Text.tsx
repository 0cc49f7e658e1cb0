import {type ReactNode, type Ref, useImperativeHandle, useLayoutEffect, useRef} from 'react'
import type {TextProps as PhoneTextProps} from 'react-native'
import BrowserText from 'react-native-web/dist/exports/Text'
import {limitedSize, sized} from './textLimit'

type TextProps = PhoneTextProps & {ref?: Ref<HTMLElement>}

/** Keeps to a text's limits, as phones do. */
export default function Text({
  allowFontScaling,
  maxFontSizeMultiplier,
  adjustsFontSizeToFit = false,
  children,
  ...props
}: TextProps) {
  const size = limitedSize({allowFontScaling, maxFontSizeMultiplier})
  const textProps = {...props, children: asOnPhones(children, props.numberOfLines)}
  if (adjustsFontSizeToFit) return <ShrinkingText {...textProps} size={size} />
  return <BrowserText {...textProps} style={[textProps.style, sized(size)]} />
}

/** More characters than any window shows side by side. */
const LONGEST_LINE = 1_000

function asOnPhones(children: ReactNode, lineCount?: number): ReactNode {
  if (!lineCount || typeof children !== 'string') return children
  // A space alone holds the place of what is still to come. In a single line, browsers leave it out.
  if (children === ' ') return '\u00A0'
  // They take seconds over a name of ten thousand characters, though they show one line.
  return children.slice(0, lineCount * LONGEST_LINE)
}

const SMALLEST_SIZE = 0.3
const STEP = 0.95

/** Becomes smaller until it fits its lines. */
function ShrinkingText({size, ref, ...textProps}: TextProps & {size: number}) {
  const element = useRef<HTMLElement>(null)
  useImperativeHandle(ref, () => element.current!)

  useLayoutEffect(() => {
    const text = element.current!
    const draw = (fitting: number) => text.style.setProperty('--text-size', `${fitting}`)
    function shrink() {
      let fitting = size
      draw(fitting)
      while (isCut(text) && fitting > SMALLEST_SIZE) {
        fitting *= STEP
        draw(fitting)
      }
      // Browsers tell whole pixels, so a part of one may still be missing.
      if (fitting < size) draw(fitting * STEP)
    }
    shrink()
    const observer = new ResizeObserver(shrink)
    observer.observe(text.parentElement!)
    return () => observer.disconnect()
  })

  return <BrowserText {...textProps} ref={element} />
}

function isCut(text: HTMLElement): boolean {
  return text.scrollWidth > text.clientWidth || text.scrollHeight > text.clientHeight
}
