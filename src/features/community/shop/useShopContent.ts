import {useCallback} from 'react'
import {repositories} from '@/data/repositories/repositories'
import {useAnswer} from '@/platform/connection/useAnswer'

export function useShopContent(pageKey: string) {
  const {latest, hasFailed, renew} = useAnswer(
    useCallback(() => repositories.shop.getPageContent(pageKey), [pageKey]),
  )
  return {content: latest, hasFailed, load: renew}
}
