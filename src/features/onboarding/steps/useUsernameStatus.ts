import {useEffect, useState} from 'react'
import type {UsernameStatus} from '@/data/repositories/records/auth'
import {repositories} from '@/data/repositories/repositories'
import {confirmedAnswers} from '../state/confirmedAnswers'

const TYPING_PAUSE_MS = 300

type Check = {username: string; status: UsernameStatus | null}

/** Asks, once the user pauses, whether the name is still free. */
export function useUsernameStatus(typedName: string) {
  const username = typedName.trim()
  const [check, setCheck] = useState<Check>({username: '', status: null})
  const [round, setRound] = useState(0)

  useEffect(() => {
    if (!username) return
    let isCurrent = true
    const settle = (status: UsernameStatus | null) => isCurrent && setCheck({username, status})
    const timer = setTimeout(() => {
      getStatus(username).then(settle, () => settle(null))
    }, TYPING_PAUSE_MS)
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [username, round])

  const isChecking = username !== '' && check.username !== username
  return {
    isChecking,
    status: isChecking || !username ? null : check.status,
    /** For when the service thinks otherwise: somebody else may have been faster. */
    checkAgain: () => setRound(round + 1),
  }
}

/** Whoever comes back from the interests has taken the name already. */
async function getStatus(username: string): Promise<UsernameStatus> {
  return confirmedAnswers.includes({username})
    ? 'available'
    : repositories.auth.getUsernameStatus(username)
}
