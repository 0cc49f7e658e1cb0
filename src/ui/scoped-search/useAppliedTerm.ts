import {useEffect, useState} from 'react'

const REST_MS = 300

/** The typed text, and the term that follows it once the typing rests or is confirmed. */
export function useAppliedTerm() {
  const [text, setText] = useState('')
  const [term, setTerm] = useState('')

  useEffect(() => {
    const timer = setTimeout(() => setTerm(text.trim()), REST_MS)
    return () => clearTimeout(timer)
  }, [text])

  return {text, setText, term, applyNow: () => setTerm(text.trim())}
}
