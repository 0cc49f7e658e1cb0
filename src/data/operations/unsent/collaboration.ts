import {fragment, operation} from '../document'
import {listMetadata, type ListMetadataInput, type Page} from '../paging'
import type {Success} from '../schema'
import type {BlockedUser} from '../social'

export type CollaboratorBrief = {
  userId: string
  status: string
  isOwner: boolean
  collaboratorPublicProfile: BlockedUser | null
}

const collaboratorBrief = fragment`
  fragment CollaboratorBrief on Collaborator {
    __typename userId status isOwner
    collaboratorPublicProfile { __typename id username avatarUrl fullName isVerifiedProfile }
  }
`

export const GetCollaboratorsDocument = operation<
  {cluster: {id: string; collaborators: Page<CollaboratorBrief>} | null},
  {id: string; meta: ListMetadataInput}
>`
  query GetCollaborators($id: ClusterId!, $meta: ListMetadataInput!) {
    __typename
    cluster(id: $id) {
      __typename id
      collaborators(meta: $meta) {
        __typename
        items { __typename ...CollaboratorBrief }
        meta { __typename ...ListMetadata }
      }
    }
  }
  ${collaboratorBrief}
  ${listMetadata}
`

export const DiscoverCollaboratorsDocument = operation<
  {cluster: {id: string; discoverCollaborators: Page<CollaboratorBrief> | null} | null},
  {id: string; userId: string; meta: ListMetadataInput}
>`
  query DiscoverCollaborators($id: ClusterId!, $userId: UserId!, $meta: ListMetadataInput!) {
    __typename
    cluster(id: $id) {
      __typename id
      discoverCollaborators(userId: $userId, meta: $meta) {
        __typename
        items { __typename ...CollaboratorBrief }
        meta { __typename ...ListMetadata }
      }
    }
  }
  ${collaboratorBrief}
  ${listMetadata}
`

export const SearchForCollaboratorDocument = operation<
  {cluster: {id: string; searchCollaborators: Page<CollaboratorBrief> | null} | null},
  {id: string; userId: string; searchInput: string; meta: ListMetadataInput}
>`
  query SearchForCollaborator(
    $id: ClusterId!
    $userId: UserId!
    $searchInput: String!
    $meta: ListMetadataInput!
  ) {
    __typename
    cluster(id: $id) {
      __typename id
      searchCollaborators(userId: $userId, searchTerm: $searchInput, meta: $meta) {
        __typename
        items { __typename ...CollaboratorBrief }
        meta { __typename ...ListMetadata }
      }
    }
  }
  ${collaboratorBrief}
  ${listMetadata}
`

export const CollaborationInviteDocument = operation<
  {
    collaborationInvite: {
      code: string
      cluster: {
        id: string
        name: string
        coverImageUrl: string | null
        owner: {id: string; username: string; avatarUrl: string | null}
      } | null
    } | null
  },
  {code: string}
>`
  query CollaborationInvite($code: String!) {
    __typename
    collaborationInvite(code: $code) {
      __typename code
      cluster { __typename id name coverImageUrl owner { __typename id username avatarUrl } }
    }
  }
`

export const InviteToClusterDocument = operation<
  {cluster: {inviteCollaborator: Success}},
  {input: object}
>`
  mutation InviteToCluster($input: InviteCollaboratorInput!) {
    __typename
    cluster { __typename inviteCollaborator(input: $input) { __typename success } }
  }
`

export const V2InviteCollaboratorsDocument = operation<
  {cluster: {inviteCollaborators: Success}},
  {input: object}
>`
  mutation V2InviteCollaborators($input: InviteCollaboratorsInput!) {
    __typename
    cluster { __typename inviteCollaborators(input: $input) { __typename success } }
  }
`

export const CreateCollaboratorInviteLinkDocument = operation<
  {cluster: {createInviteLink: {code: string; url: string}}},
  {clusterId: string}
>`
  mutation CreateCollaboratorInviteLink($clusterId: ClusterId!) {
    __typename
    cluster {
      __typename
      createInviteLink(input: {clusterId: $clusterId}) { __typename code url }
    }
  }
`

export const AcceptCollaborationDocument = operation<
  {cluster: {acceptCollaboration: Success}},
  {input: object}
>`
  mutation AcceptCollaboration($input: AcceptCollaborationInput!) {
    __typename
    cluster { __typename acceptCollaboration(input: $input) { __typename success } }
  }
`

export const DeclineCollaborationDocument = operation<
  {cluster: {declineCollaboration: Success}},
  {input: object}
>`
  mutation DeclineCollaboration($input: DeclineCollaborationInput!) {
    __typename
    cluster { __typename declineCollaboration(input: $input) { __typename success } }
  }
`

export const RevokeCollaboratorInviteDocument = operation<
  {cluster: {revokeCollaboratorInvite: Success}},
  {input: object}
>`
  mutation RevokeCollaboratorInvite($input: RevokeCollaboratorInviteInput!) {
    __typename
    cluster { __typename revokeCollaboratorInvite(input: $input) { __typename success } }
  }
`

export const LeaveCollaborationDocument = operation<
  {cluster: {leaveCollaboration: Success}},
  {input: object}
>`
  mutation LeaveCollaboration($input: LeaveCollaborationInput!) {
    __typename
    cluster { __typename leaveCollaboration(input: $input) { __typename success } }
  }
`

export const DeleteCollaboratorDocument = operation<
  {cluster: {deleteCollaborator: Success}},
  {userId: string; clusterId: string}
>`
  mutation DeleteCollaborator($userId: UserId!, $clusterId: ClusterId!) {
    __typename
    cluster {
      __typename
      deleteCollaborator(input: {userId: $userId, clusterId: $clusterId}) { __typename success }
    }
  }
`
