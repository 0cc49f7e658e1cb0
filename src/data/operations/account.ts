import {fragment, operation} from './document'
import type {Success} from './schema'

/** Each is "SHOW", "BLUR" or "HIDE". */
export type UserContentFilteringSettingsInfo = {
  explicit: string
  suggestive: string
  aiGenerated: string
}

const userContentFilteringSettingsInfo = fragment`
  fragment UserContentFilteringSettingsInfo on UserContentFilteringSettings {
    __typename explicit suggestive aiGenerated
  }
`

export type EditableSocialLinks = {
  instagram: string | null
  twitter: string | null
  tikTok: string | null
  spotify: string | null
  wechat: string | null
  facebook: string | null
  telegram: string | null
  qq: string | null
  dovi: string | null
}

export type MyProfile = {
  id: string
  createdAt: string | null
  hasCompletedOnboarding: boolean
  email: string
  avatarUrl: string | null
  name: string | null
  fullName: string | null
  username: string
  bio: string | null
  phoneNumber: string | null
  age: number | null
  birthday: string | null
  gender: string | null
  countryCode: string | null
  websiteUrl: string | null
  verifiedProfile: {
    id: string
    slug: string | null
    name: string | null
    avatarUrl: string | null
  } | null
  socialLinks: EditableSocialLinks | null
  contentFilteringSettings: UserContentFilteringSettingsInfo | null
  statistics: {
    numberOfElements: number
    numberOfClusters: number
    numberOfFollowers: number
    numberOfFollowing: number
  } | null
}

export const GetMyProfileDocument = operation<{me: MyProfile}>`
  query GetMyProfile {
    __typename
    me {
      __typename id createdAt hasCompletedOnboarding email avatarUrl name fullName username bio
      phoneNumber age birthday gender countryCode websiteUrl
      verifiedProfile { __typename id slug name avatarUrl }
      socialLinks {
        __typename instagram twitter tikTok spotify wechat facebook telegram qq dovi
      }
      contentFilteringSettings { __typename ...UserContentFilteringSettingsInfo }
      statistics {
        __typename numberOfElements numberOfClusters numberOfFollowers numberOfFollowing
      }
    }
  }
  ${userContentFilteringSettingsInfo}
`

export type UpdateProfileInput = {
  userId: string
  email?: string
  fullName?: string
  bio?: string
  websiteUrl?: string
  birthday?: string
  countryCode?: string
  socialLinks?: Partial<EditableSocialLinks>
}

export const UpdateProfileDocument = operation<
  {user: {updateProfile: Success}},
  {input: UpdateProfileInput}
>`
  mutation UpdateProfile($input: UpdateUserProfileInput!) {
    __typename
    user { __typename updateProfile(input: $input) { __typename success } }
  }
`

export const EditUsernameDocument = operation<
  {auth: {editUsername: {id: string; username: string}}},
  {input: {userId: string; username: string}}
>`
  mutation EditUsername($input: EditUsernameInput!) {
    __typename
    auth { __typename editUsername(input: $input) { __typename id username } }
  }
`

export const EditProfilePhotoDocument = operation<
  {auth: {editProfilePhoto: {id: string; avatarUrl: string | null}}},
  {input: {userId: string; uploadId?: string; avatarUrl?: string}}
>`
  mutation EditProfilePhoto($input: EditProfilePhotoInput!) {
    __typename
    auth { __typename editProfilePhoto(input: $input) { __typename id avatarUrl } }
  }
`

export const EditProfileCoverDocument = operation<
  {auth: {editProfileCover: {id: string; coverImageUrl: string | null}}},
  {input: {userId: string; uploadId?: string; elementId?: string}}
>`
  mutation EditProfileCover($input: EditProfileCoverInput!) {
    __typename
    auth { __typename editProfileCover(input: $input) { __typename id coverImageUrl } }
  }
`

export const UpdateContentFilteringSettingsDocument = operation<
  {user: {updateContentFilteringSettings: Success}},
  {input: {userId: string; settings: UserContentFilteringSettingsInfo}}
>`
  mutation UpdateContentFilteringSettings($input: UpdateUserContentFilteringSettingsInput!) {
    __typename
    user { __typename updateContentFilteringSettings(input: $input) { __typename success } }
  }
`

export const ChangePasswordDocument = operation<
  {auth: {changePassword: Success}},
  {input: {userId: string; password: string; newPassword: string}}
>`
  mutation ChangePassword($input: ChangePasswordInput!) {
    __typename
    auth { __typename changePassword(input: $input) { __typename success } }
  }
`

export const RequestAccountDeletionDocument = operation<
  {auth: {requestProfileDeletion: Success}},
  {input: {userId: string}}
>`
  mutation RequestAccountDeletion($input: DeleteProfileInput!) {
    __typename
    auth { __typename requestProfileDeletion(input: $input) { __typename success } }
  }
`
