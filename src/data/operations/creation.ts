import {operation} from './document'

export type UploadSlot = {
  uploadId: string
  uploadUrl: string
  method: string
  headers: {name: string; value: string}[]
  expiresAt: string
}

export const CreateUploadDocument = operation<
  {media: {createUpload: UploadSlot}},
  {input: {purpose: 'ELEMENT' | 'AVATAR' | 'COVER' | 'CHAT'; mime: string; size: number}}
>`
  mutation CreateUpload($input: CreateUploadInput!) {
    media {
      createUpload(input: $input) { uploadId uploadUrl method headers { name value } expiresAt }
    }
  }
`

/** What a post says besides its media. */
export type PostInput = {
  title?: string | null
  body?: string | null
  visibility: 'PUBLIC' | 'PRIVATE' | 'MUTUAL' | 'CUSTOM'
  audienceUserIds: string[] | null
  channel: string | null
  communityId: string | null
}

export const CreateElementFromImageDocument = operation<
  {element: {createFromImage: {id: string}}},
  {input: {userId: string; clusterId: string | null; uploadId: string; post?: PostInput | null}}
>`
  mutation CreateElementFromImage($input: CreateElementFromImageInput!) {
    __typename
    element { __typename createFromImage(input: $input) { __typename id } }
  }
`

export const CreateElementsFromImagesDocument = operation<
  {element: {createFromImages: {id: string}[]}},
  {input: {userId: string; clusterId: string | null; uploadIds: string[]; post?: PostInput | null}}
>`
  mutation CreateElementsFromImages($input: CreateElementsFromImagesInput!) {
    element { createFromImages(input: $input) { id } }
  }
`

export const CreateElementFromTextDocument = operation<
  {element: {createFromText: {id: string}}},
  {input: {userId: string; clusterId: string | null; text: string; post?: PostInput | null}}
>`
  mutation CreateElementFromText($input: CreateElementFromTextInput!) {
    __typename
    element { __typename createFromText(input: $input) { __typename id } }
  }
`

export const CreateElementFromUrlDocument = operation<
  {element: {createFromUrl: {id: string}}},
  {input: {userId: string; clusterId: string | null; sourceUrl: string; post?: PostInput | null}}
>`
  mutation CreateElementFromUrl($input: CreateElementFromUrlInput!) {
    __typename
    element { __typename createFromUrl(input: $input) { __typename id } }
  }
`
