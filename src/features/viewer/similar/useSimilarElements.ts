import {useLookFurther} from '@/data/client/lists/useLookFurther'
import {usePagedField} from '@/data/client/lists/usePagedField'
import {SIMILAR_PAGE_SIZE} from '@/data/client/pageSizes'
import {SimilarElementsDocument} from '@/data/operations/elements'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useElementList} from '@/data/repositories/useElementList'
import {useOthersElements} from '@/ui/feed'

export function useSimilarElements(elementId: string, {enabled}: {enabled: boolean}) {
  const viewerId = useCurrentUser()?.id
  const list = useElementList(
    usePagedField(
      SimilarElementsDocument,
      'similarElementsV2',
      {variables: {elementIds: [elementId], viewerId}, pause: !enabled || !elementId},
      {pageSize: SIMILAR_PAGE_SIZE},
    ),
  )
  const elements = useOthersElements(list.elements)
  useLookFurther(list, elements.length === 0)
  return {...list, elements}
}
