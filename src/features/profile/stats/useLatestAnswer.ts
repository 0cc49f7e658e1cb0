import {useEffect, useRef, useState} from 'react'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'
import {useSteadyCallback} from '@/platform/useSteadyCallback'

/**
 * Asks again whenever the question changes. Only the answer to the last question counts, and stays
 * until there is another. Nothing is asked while the question is null. What has failed is asked once
 * more when the network is back.
 */
export function useLatestAnswer<Question extends string | number, Answer>(
  question: Question | null,
  ask: (question: Question) => Promise<Answer>,
) {
  const [answer, setAnswer] = useState<Answer | null>(null)
  const [status, setStatus] = useState<'loading' | 'answered' | 'failed'>('loading')
  const lastRequest = useRef(0)

  const reload = useSteadyCallback(async () => {
    if (question === null) return
    lastRequest.current += 1
    const request = lastRequest.current
    const isLast = () => request === lastRequest.current
    setStatus('loading')
    try {
      const news = await ask(question)
      if (!isLast()) return
      setAnswer(news)
      setStatus('answered')
    } catch {
      if (isLast()) setStatus('failed')
    }
  })

  useEffect(() => {
    void reload()
    return () => {
      lastRequest.current += 1
    }
  }, [question, reload])
  useRunOnReconnect(() => void reload(), status === 'failed')

  return {answer, error: status === 'failed', loading: status === 'loading', reload}
}
