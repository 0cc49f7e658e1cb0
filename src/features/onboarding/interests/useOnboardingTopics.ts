import {useEffect, useState} from 'react'
import type {OnboardingTopicCategory} from '@/data/repositories/records/auth'
import {repositories} from '@/data/repositories/repositories'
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

  return {
    categories,
    hasFailed: failedAttempt === attempt,
    reload: () => setAttempt(attempt + 1),
  }
}
