import {operation} from './document'
import type {Success} from './schema'

export type TokenPair = {accessToken: string; refreshToken: string}

export const LoginDocument = operation<
  {auth: {login: TokenPair}},
  {input: {identifier: string; password: string}}
>`
  mutation Login($input: LoginInput!) {
    __typename
    auth { __typename login(input: $input) { __typename accessToken refreshToken } }
  }
`

export const LogoutDocument = operation<{auth: {logout: Success}}>`
  mutation Logout {
    __typename
    auth { __typename logout { __typename success } }
  }
`

export const RefreshAccessTokenDocument = operation<
  {auth: {refreshAccessToken: TokenPair}},
  {input: {refreshToken: string}}
>`
  mutation RefreshAccessToken($input: RefreshAccessTokenInput!) {
    __typename
    auth {
      __typename
      refreshAccessToken(input: $input) { __typename accessToken refreshToken }
    }
  }
`

export const RegisterDocument = operation<
  {auth: {register: TokenPair}},
  {input: {email: string; password: string}}
>`
  mutation Register($input: RegisterInput!) {
    __typename
    auth { __typename register(input: $input) { __typename accessToken refreshToken } }
  }
`

export const OnboardDocument = operation<
  {auth: {onboard: TokenPair | null}},
  {input: {userId: string; username: string}}
>`
  mutation Onboard($input: OnboardInput!) {
    auth { __typename onboard(input: $input) { __typename accessToken refreshToken } }
  }
`

export const RequestPasswordResetDocument = operation<
  {auth: {requestPasswordReset: Success}},
  {input: {email: string} | {username: string}}
>`
  mutation RequestPasswordReset($input: RequestPasswordResetInput!) {
    __typename
    auth { __typename requestPasswordReset(input: $input) { __typename success } }
  }
`

export const IsValidEmailDocument = operation<{isValidEmail: boolean}, {input: string}>`
  query IsValidEmail($input: String!) {
    isValidEmail(input: $input)
  }
`

export const IsEmailTakenDocument = operation<{isEmailTaken: boolean}, {email: string}>`
  query IsEmailTaken($email: String!) {
    isEmailTaken(email: $email)
  }
`

export const GetUsernameStatusDocument = operation<
  {username: {username: string; isValid: boolean; isAvailable: boolean; isOffensive: boolean}},
  {username: string}
>`
  query GetUsernameStatus($username: String!) {
    username(username: $username) { __typename username isValid isAvailable isOffensive }
  }
`

export const SuggestUsernamesDocument = operation<
  {suggestUsernames: {username: string}[]},
  {fullName: string; attemptedUsername?: string | null; limit?: number | null}
>`
  query SuggestUsernames($fullName: String!, $attemptedUsername: String, $limit: Int) {
    suggestUsernames(
      fullName: $fullName
      attemptedUsername: $attemptedUsername
      limit: $limit
    ) {
      username
    }
  }
`
