// What stands in for React Native in the browser has no types of its own.

declare module 'react-native-web/dist/exports/StyleSheet/compiler/normalizeValueWithProperty' {
  export default function cssValue(value: unknown, property?: string): unknown
}

declare module 'react-native-web/dist/exports/Dimensions' {
  type Size = {fontScale: number}
  type Sizes = {window: Size; screen: Size}
  export default class Dimensions {
    static get(name: keyof Sizes): Size
    static addEventListener(type: 'change', listener: (sizes: Sizes) => void): {remove: () => void}
    static removeEventListener(type: 'change', listener: (sizes: Sizes) => void): void
  }
}

declare module 'react-native-web/dist/exports/TextInput' {
  import type {ReactNode, Ref} from 'react'
  import type {TextInputProps} from 'react-native'
  type Props = Omit<TextInputProps, 'style'> & {style?: unknown; ref?: Ref<HTMLElement>}
  const TextInput: {(props: Props): ReactNode; State: object}
  export default TextInput
}

declare module 'react-native-web/dist/exports/Text' {
  import type {ReactNode, Ref} from 'react'
  import type {TextProps} from 'react-native'
  type Props = Omit<TextProps, 'style'> & {style?: unknown; ref?: Ref<HTMLElement>}
  export default function Text(props: Props): ReactNode
}
