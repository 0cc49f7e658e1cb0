import type {ReactNode, Ref} from 'react'
import type {ScrollViewInstance, ScrollViewProps} from 'react-native'

type ScrollHostProps = Omit<ScrollViewProps, 'ref'> & {ref?: Ref<ScrollViewInstance>}

export type ScrollHostComponent = (props: ScrollHostProps) => ReactNode
