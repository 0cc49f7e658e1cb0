/** The names of all pages; some are called by their literal names, below. */
export const Routes = {
  GET_STARTED: 'GetStarted',
  HOME: 'Home',
  HOME_ROOT: 'HomeRoot',
  INFINITE_CANVAS: 'InfiniteCanvas',
  ACTIVITY: 'Activity',
  PROFILE: 'Profile',
  PROFILE_ROOT: 'ProfileRoot',
  PROFILE_CONNECTIONS: 'ProfileConnections',
  VERIFIED_PROFILE: 'VerifiedProfile',
  EXPLORE: 'Explore',
  SEARCH: 'Search',
  SETTINGS: 'Settings',
  EDIT_PROFILE: 'EditProfile',
  ACCOUNT_DETAILS: 'AccountDetails',
  UPDATE_PASSWORD: 'UpdatePassword',
  BLOCKED_ACCOUNTS: 'BlockedAccounts',
  CONTENT_FILTERING: 'ContentFiltering',
  LANGUAGE: 'Language',
  CROP_PROFILE_PICTURE: 'CropProfilePicture',
  SELECT_CLUSTER_ELEMENTS: 'SelectClusterElements',
  EDIT_CLUSTER: 'EditCluster',
  USER_CLUSTER_ROOT: 'UserClusterRoot',
  CHANGE_COVER: 'ChangeCover',
  EMAIL: 'Email',
  PASSWORD: 'Password',
  FULL_NAME: 'FullName',
  AGE: 'Age',
  GENDER: 'Gender',
  USERNAME: 'Username',
  ONBOARDING_INTERESTS: 'OnboardingInterests',
  PHONE_NUMBER: 'PhoneNumber',
  CONFIRM_PHONE_NUMBER: 'ConfirmPhoneNumber',
  LOGIN: 'Login',
  OPEN_DESKTOP: 'OpenDesktop',
  ONBOARDING: 'Onboarding',
  MAIN: 'Main',
  MAIN_TABS: 'MainTabs',
  ELEMENTS_VIEWER: 'ElementsViewer',
  ALL_ELEMENTS: 'AllElements',
} as const

type LiteralRoute =
  | 'Community'
  | 'Chat'
  | 'CommunityRoot'
  | 'ChatRoot'
  | 'ChatThread'
  | 'ChatNew'
  | 'ChatGroupSettings'
  | 'CreatorStats'
  | 'ElementHistory'
  | 'PublishAlbum'
  | 'PublishEdit'
  | 'PublishCompose'
  | 'PublishDrafts'
  | 'CommunityDetail'
  | 'CommunityEdit'
  | 'CommunityMembers'

export type RouteName = (typeof Routes)[keyof typeof Routes] | LiteralRoute
