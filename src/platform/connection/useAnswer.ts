import {useCallback, useEffect, useRef, useState} from 'react'
import {useLastPresent} from '../useLastPresent'
import {useRunOnReconnect} from './useRunOnReconnect'

type Outcome<Answer> = {ask: () => Promise<Answer>; answer: Answer | null}

/**
 * The answer to a question, null until it is there. What has failed is asked once more when the network
 * is back. Another `ask` is another question.
 */
export function useAnswer<Answer extends object>(ask: () => Promise<Answer>) {
  const [outcome, setOutcome] = useState<Outcome<Answer> | null>(null)
  const newest = useRef(0)

  const load = useCallback(async () => {
    const attempt = ++newest.current
    const answer = await ask().catch(() => null)
    if (attempt === newest.current) setOutcome({ask, answer})
    return answer !== null
  }, [ask])

  useEffect(() => {
    void load()
    return () => {
      newest.current += 1
    }
  }, [load])

  /** Tells whether there was an answer. */
  const retry = useCallback(() => {
    setOutcome(null)
    return load()
  }, [load])

  const answer = outcome?.ask === ask ? outcome.answer : null
  const hasFailed = outcome?.ask === ask && answer === null
  useRunOnReconnect(load, hasFailed)

  return {
    answer,
    /** The last answer that there was, be it to an earlier question. */
    latest: useLastPresent(answer),
    hasFailed,
    retry,
    /** Like `retry`, but a failure counts until there is an answer. */
    renew: load,
  }
}
