import {useCallback, useEffect, useRef, useState} from 'react'
import type {ShopPageContent} from '@/data/repositories/records/shop'
import {repositories} from '@/data/repositories/repositories'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'

export function useShopContent(pageKey: string) {
  const [content, setContent] = useState<ShopPageContent | null>(null)
  const [hasFailed, setFailed] = useState(false)
  const newest = useRef(0)

  const load = useCallback(() => {
    const attempt = ++newest.current
    const take = (answer: ShopPageContent | null) => {
      if (attempt !== newest.current) return
      if (answer) setContent(answer)
      setFailed(!answer)
    }
    return repositories.shop.getPageContent(pageKey).then(take, () => take(null))
  }, [pageKey])

  useEffect(() => void load(), [load])
  useRunOnReconnect(() => void load(), hasFailed)

  return {content, hasFailed, load}
}
