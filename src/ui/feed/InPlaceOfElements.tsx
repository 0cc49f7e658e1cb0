import type {ComponentProps, ReactNode} from 'react'
import {View} from 'react-native'
import type {PaginatedQueryResult} from '@/data/client/lists/paginatedQuery'
import {useLookFurther} from '@/data/client/lists/useLookFurther'
import {createStyles} from '@/platform/theme'
import {FeedErrorState} from './FeedMessage'
import {MasonrySkeleton} from './MasonrySkeleton'

type InPlaceOfElementsProps = {
  list: Omit<PaginatedQueryResult<unknown, unknown>, 'data' | 'items'>
  /** When there is truly nothing. */
  emptyView: ReactNode
  columns?: ComponentProps<typeof MasonrySkeleton>['columns']
}

/** Below a page's own header, while its grid has no elements. */
export function InPlaceOfElements({list, emptyView, columns}: InPlaceOfElementsProps) {
  const styles = useStyles()
  const isLookingFurther = useLookFurther(list, true)
  if (list.isLoadingInitial || isLookingFurther) return <MasonrySkeleton columns={columns} />
  if (!list.error) return emptyView
  return (
    <View style={styles.error}>
      <FeedErrorState onRetry={list.refresh} />
    </View>
  )
}

const useStyles = createStyles(() => ({
  error: {paddingVertical: 120},
}))
