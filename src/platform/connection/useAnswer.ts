import {useEffect, useState} from 'react'
import {useRunOnReconnect} from './useRunOnReconnect'

type Outcome<Answer> = {ask: () => Promise<Answer>; answer: Answer | null}

/**
 * The answer to a question, null until it is there. What has failed is asked once more when the network
 * is back. Another `ask` is another question.
 */
export function useAnswer<Answer extends object>(ask: () => Promise<Answer>) {
  const [outcome, setOutcome] = useState<Outcome<Answer> | null>(null)
  const [attempt, setAttempt] = useState(0)

  useEffect(() => {
    let isWanted = true
    ask().then(
      answer => isWanted && setOutcome({ask, answer}),
      () => isWanted && setOutcome({ask, answer: null}),
    )
    return () => {
      isWanted = false
    }
  }, [ask, attempt])

  function retry() {
    setOutcome(null)
    setAttempt(attempt + 1)
  }
  const answer = outcome?.ask === ask ? outcome.answer : null
  const hasFailed = outcome?.ask === ask && answer === null
  useRunOnReconnect(retry, hasFailed)

  return {answer, hasFailed, retry}
}
