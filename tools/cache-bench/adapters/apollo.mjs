import {ApolloClient, ApolloLink, InMemoryCache, gql} from '@apollo/client'
import {of} from 'rxjs'
import {possibleTypes} from '../data.mjs'

const documents = new Map()
const documentOf = text => {
  let d = documents.get(text)
  if (!d) documents.set(text, (d = gql(text)))
  return d
}

export default {
  name: 'Apollo Client 4.3.8',
  create() {
    let answer
    const client = new ApolloClient({
      cache: new InMemoryCache({possibleTypes}),
      link: new ApolloLink(() => of({data: answer})),
    })
    return {
      write(text, variables, data) {
        client.writeQuery({query: documentOf(text), variables, data})
      },
      read(text, variables) {
        return client.readQuery({query: documentOf(text), variables})
      },
      watch(text, variables, onData) {
        const s = client
          .watchQuery({query: documentOf(text), variables, fetchPolicy: 'cache-first'})
          .subscribe(r => {
            if (r.dataState === 'complete') onData(r.data)
          })
        return () => s.unsubscribe()
      },
      mutate(text, variables, data) {
        answer = data
        void client.mutate({
          mutation: documentOf(text),
          variables,
          update(cache, result) {
            cache.modify({
              id: cache.identify({__typename: 'UserPublicProfile', id: variables.input.followeeId}),
              fields: {isFollowed: () => 'create' in result.data.userFollow},
            })
          },
        })
      },
    }
  },
}
