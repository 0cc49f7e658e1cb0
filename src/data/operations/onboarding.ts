import {operation} from './document'
import type {ListMetadataInput} from './paging'
import type {Success} from './schema'

export const SetAgeDocument = operation<
  {user: {setAge: Success}},
  {input: {userId: string; age: number}}
>`
  mutation SetAge($input: SetAgeInput!) {
    user { __typename setAge(input: $input) { __typename success } }
  }
`

export const SetGenderDocument = operation<
  {user: {setGender: Success}},
  {input: {userId: string; gender: 'Woman' | 'Man' | 'NonBinary' | 'PreferNotToSay'}}
>`
  mutation SetGender($input: SetUserGenderInput!) {
    user { __typename setGender(input: $input) { __typename success } }
  }
`

export const TopicCategoriesDocument = operation<
  {
    topicCategories: {
      items: {id: string; name: string; clusters: {items: {id: string; name: string}[]} | null}[]
    } | null
  },
  {meta?: ListMetadataInput | null}
>`
  query TopicCategories($meta: ListMetadataInput) {
    topicCategories(meta: $meta) {
      items { id name clusters(count: 20) { items { id name } } }
    }
  }
`

export const SelectTopicsDocument = operation<
  {user: {selectTopics: Success}},
  {input: {userId: string; selectClusterIds: string[]; unselectClusterIds: string[]}}
>`
  mutation SelectTopics($input: SelectTopicsInput!) {
    user { selectTopics(input: $input) { success } }
  }
`
