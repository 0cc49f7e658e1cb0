import {useEffect, useEffectEvent, useState} from 'react'
import {gql} from '@/data/client/requests'
import {SearchTopicsDocument, type Topic} from '@/data/operations/publishing'

const TYPING_PAUSE_MS = 250

type TopicSearchResult = {
  topics: readonly Topic[]
  /** Whether a topic of the name `keyword` would be new. */
  allowCreate: boolean
  keyword: string
}

/** Null until the answer to the latest query is there. */
export function useTopicSearch(query: string, post: {title: string; body: string}) {
  const [answer, setAnswer] = useState<{query: string; result: TopicSearchResult} | null>(null)
  // The texts are those at the time of the question; they change with it.
  const ask = useEffectEvent(() => searchTopics(query, post))

  useEffect(() => {
    let isWanted = true
    const timer = setTimeout(async () => {
      const result = await ask()
      if (isWanted) setAnswer({query, result})
    }, TYPING_PAUSE_MS)
    return () => {
      isWanted = false
      clearTimeout(timer)
    }
  }, [query])

  return answer?.query === query ? answer.result : null
}

async function searchTopics(query: string, {title, body}: {title: string; body: string}) {
  try {
    const variables = {keyword: query, title: title || null, body: body || null}
    const {searchTopics: result} = await gql(SearchTopicsDocument, variables)
    return result
  } catch {
    // Even offline, a topic can be written.
    const keyword = query.trim().toLowerCase()
    return {topics: [], allowCreate: keyword !== '', keyword}
  }
}
