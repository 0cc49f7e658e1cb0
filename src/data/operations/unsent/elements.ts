import {operation} from '../document'
import {elementTileDetails, type ElementTileDetails} from '../tiles'

export const GetPublicElementByIdDocument = operation<
  {elementView: {element: ElementTileDetails} | null},
  {id: string; viewerId?: string | null}
>`
  query GetPublicElementById($id: ElementId!, $viewerId: UserId) {
    __typename
    elementView(elementId: $id) { __typename element { __typename ...ElementTileDetails } }
  }
  ${elementTileDetails}
`

export const GetElementReadinessDocument = operation<
  {
    elementView: {
      element: {id: string; isReadyToShow: boolean | null; processingState: string | null}
    } | null
  },
  {id: string}
>`
  query GetElementReadiness($id: ElementId!) {
    __typename
    elementView(elementId: $id) {
      __typename
      element { __typename id isReadyToShow processingState }
    }
  }
`

export const MoveElementPublicStateDocument = operation<
  {
    elementView: {
      element: {id: string; userContext: {isPublicElement: boolean | null} | null}
    } | null
  },
  {elementId: string; userId: string}
>`
  query MoveElementPublicState($elementId: ElementId!, $userId: UserId!) {
    __typename
    elementView(elementId: $elementId) {
      __typename
      element { __typename id userContext(userId: $userId) { __typename isPublicElement } }
    }
  }
`

export const CreateElementFromVideoDocument = operation<
  {element: {createFromVideo: {id: string}}},
  {input: object}
>`
  mutation CreateElementFromVideo($input: CreateElementFromVideoInput!) {
    __typename
    element { __typename createFromVideo(input: $input) { __typename id } }
  }
`

export const GetSignedUrlDocument = operation<{s3UploadUrl: string}>`
  query GetSignedUrl {
    __typename s3UploadUrl
  }
`

export type PostPolicy = {
  accessKeyId: string
  policyBase64String: string
  policyString: string
  signature: string
  uploadKey: string
}

export const BackgroundUploadGetS3PostPoliciesDocument = operation<{
  s3PostPolicyForImageUpload: PostPolicy
  s3PostPolicyForMp4Upload: PostPolicy
  s3UploadUrl: string
}>`
  query BackgroundUploadGetS3PostPolicies {
    s3PostPolicyForImageUpload {
      accessKeyId policyBase64String policyString signature uploadKey
    }
    s3PostPolicyForMp4Upload { accessKeyId policyBase64String policyString signature uploadKey }
    s3UploadUrl
  }
`
