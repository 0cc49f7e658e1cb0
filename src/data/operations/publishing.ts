import {operation} from './document'

export type LinkPreview = {
  url: string
  text: string | null
  imageUrls: string[]
  hasVideo: boolean
  author: string | null
}

export const LinkPreviewDocument = operation<{linkPreview: LinkPreview}, {url: string}>`
  query LinkPreview($url: String!) {
    linkPreview(url: $url) { url text imageUrls hasVideo author }
  }
`

export type Topic = {name: string; postCount: number; hot: boolean}

export const SuggestedTopicsDocument = operation<
  {suggestedTopics: Topic[]},
  {title?: string | null; body?: string | null}
>`
  query SuggestedTopics($title: String, $body: String) {
    suggestedTopics(title: $title, body: $body) { name postCount hot }
  }
`

export const SearchTopicsDocument = operation<
  {searchTopics: {topics: Topic[]; allowCreate: boolean; keyword: string}},
  {keyword: string; title?: string | null; body?: string | null}
>`
  query SearchTopics($keyword: String!, $title: String, $body: String) {
    searchTopics(keyword: $keyword, title: $title, body: $body) {
      topics { name postCount hot }
      allowCreate keyword
    }
  }
`
