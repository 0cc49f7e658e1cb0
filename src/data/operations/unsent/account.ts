import {operation} from '../document'
import type {Success} from '../schema'

export const ConfirmAccountDeletionDocument = operation<
  {auth: {confirmProfileDeletion: Success}},
  {input: object}
>`
  mutation ConfirmAccountDeletion($input: ConfirmDeletionInput!) {
    __typename
    auth { __typename confirmProfileDeletion(input: $input) { __typename success } }
  }
`

export const EditPhoneNumberDocument = operation<
  {auth: {editPhoneNumber: {id: string; phoneNumber: string | null}}},
  {input: object}
>`
  mutation EditPhoneNumber($input: EditPhoneNumberInput!) {
    __typename
    auth { __typename editPhoneNumber(input: $input) { __typename id phoneNumber } }
  }
`

export const ResetPasswordDocument = operation<{auth: {resetPassword: Success}}, {input: object}>`
  mutation ResetPassword($input: ResetPasswordInput!) {
    __typename
    auth { __typename resetPassword(input: $input) { __typename success } }
  }
`

export const RegisterPushNotificationTokenDocument = operation<
  {pushNotificationToken: {register: Success}},
  {input: object}
>`
  mutation RegisterPushNotificationToken($input: RegisterPushNotificationTokenInput!) {
    __typename
    pushNotificationToken { __typename register(input: $input) { __typename success } }
  }
`

export const DeregisterPushNotificationTokenDocument = operation<
  {pushNotificationToken: {deregister: Success}},
  {input: object}
>`
  mutation DeregisterPushNotificationToken($input: DeregisterPushNotificationTokenInput!) {
    __typename
    pushNotificationToken { __typename deregister(input: $input) { __typename success } }
  }
`

export const GetCountryCodeDocument = operation<{countryCode: string | null}>`
  query GetCountryCode {
    __typename countryCode
  }
`

export const GetUserExperimentsDocument = operation<{
  me: {id: string; experiments: {name: string; variant: string}[]}
}>`
  query GetUserExperiments {
    __typename
    me { __typename id experiments { __typename name variant } }
  }
`

export const MinimalAppVersionDocument = operation<{minimalAppVersion: string | null}>`
  query MinimalAppVersion {
    __typename minimalAppVersion
  }
`
