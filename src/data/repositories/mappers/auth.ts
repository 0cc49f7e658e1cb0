import type {
  Gender,
  LoginCredentials,
  OnboardingTopicCategory,
  SignupForm,
  UsernameStatus,
} from '../records/auth'
import {mapReadable} from './mapReadable'
import type {Maybe} from './maybe'

export function registerVariables(email: string, password: string) {
  return {input: {email: email.trim(), password}}
}

export function signupProfileVariables(userId: string, {email, fullName}: SignupForm) {
  // An address that the phone has forgotten stays as it was registered.
  const knownEmail = email.trim() ? {email: email.trim()} : {}
  return {input: {userId, ...knownEmail, fullName: fullName.trim()}}
}

export function onboardVariables(userId: string, username: string) {
  return {input: {userId, username: username.trim()}}
}

export function loginVariables({identifier, password}: LoginCredentials) {
  return {input: {identifier, password}}
}

export function requestPasswordResetVariables(emailOrUsername: string) {
  return {
    input: emailOrUsername.includes('@') ? {email: emailOrUsername} : {username: emailOrUsername},
  }
}

export function setAgeVariables(userId: string, age: string | number) {
  return {input: {userId, age: Number(age)}}
}

export function setGenderVariables(userId: string, gender: Gender) {
  return {input: {userId, gender}}
}

export function selectTopicsVariables(userId: string, clusterIds: string[]) {
  return {input: {userId, selectClusterIds: clusterIds, unselectClusterIds: []}}
}

export function suggestUsernamesVariables(fullName: string) {
  return {fullName, limit: 4}
}

export function topicCategoriesVariables() {
  return {meta: {pageSize: 20}}
}

export function mapUsernameStatus({
  username: {isValid, isOffensive, isAvailable},
}: {
  username: {isValid: boolean; isOffensive: boolean; isAvailable: boolean}
}): UsernameStatus {
  if (!isValid || isOffensive) return 'invalid'
  return isAvailable ? 'available' : 'unavailable'
}

export function mapSuggestedUsernames(answer: {
  suggestUsernames: readonly {username: string}[]
}): string[] {
  return mapReadable(answer.suggestUsernames, ({username}) => username)
}

export function mapTopicCategories({
  topicCategories,
}: {
  topicCategories: Maybe<{
    items: readonly {
      id: string
      name: string
      clusters: Maybe<{items: readonly {id: string; name: string}[]}>
    }[]
  }>
}): OnboardingTopicCategory[] {
  return mapReadable(topicCategories?.items, ({id, name, clusters}) => ({
    id,
    name,
    clusters: mapReadable(clusters?.items, cluster => ({id: cluster.id, name: cluster.name})),
  }))
}
