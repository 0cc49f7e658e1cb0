import {useEffect, useState} from 'react'
import type {OnboardingTopicCategory} from '@/data/repositories/records/auth'
import {repositories} from '@/data/repositories/repositories'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'
import {hasSignupEnded} from '../leaveSignup'

export function useOnboardingTopics() {
  const [categories, setCategories] = useState<OnboardingTopicCategory[]>()
  const [attempt, setAttempt] = useState(1)
  const [failedAttempt, setFailedAttempt] = useState(0)

  useEffect(() => {
    let isWanted = true
    repositories.auth.getOnboardingTopics().then(
      answer => isWanted && setCategories(answer),
      () => isWanted && !hasSignupEnded() && setFailedAttempt(attempt),
    )
    return () => {
      isWanted = false
    }
  }, [attempt])

  const hasFailed = failedAttempt === attempt
  const reload = () => setAttempt(attempt + 1)
  useRunOnReconnect(reload, hasFailed)

  return {categories, hasFailed, reload}
}
