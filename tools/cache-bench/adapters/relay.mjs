import relay from 'relay-runtime'
import FollowUser from '../built/relay/pagesFollowUserMutation.graphql.js'
import ForYouDetailed from '../built/relay/pagesForYouDetailedQuery.graphql.js'
import GetFollowers from '../built/relay/pagesGetFollowersQuery.graphql.js'
import UnfollowUser from '../built/relay/pagesUnfollowUserMutation.graphql.js'
const {
  Environment,
  Network,
  Observable,
  RecordSource,
  Store,
  commitMutation,
  createOperationDescriptor,
} = relay

const compiled = {ForYouDetailed, GetFollowers, FollowUser, UnfollowUser}
const nodeOf = text => compiled[/ (\w+)/.exec(text)[1]]

export default {
  name: 'relay-runtime 21.0.1',
  create() {
    let answer
    const environment = new Environment({
      network: Network.create(() =>
        Observable.create(sink => {
          sink.next({data: answer})
          sink.complete()
        }),
      ),
      store: new Store(new RecordSource(), {gcScheduler: () => {}}), // nothing may be collected while measuring
    })
    return {
      write(text, variables, data) {
        environment.commitPayload(createOperationDescriptor(nodeOf(text), variables), data)
      },
      read(text, variables) {
        const s = environment.lookup(createOperationDescriptor(nodeOf(text), variables).fragment)
        return s.isMissingData ? null : s.data
      },
      watch(text, variables, onData) {
        const snapshot = environment.lookup(
          createOperationDescriptor(nodeOf(text), variables).fragment,
        )
        onData(snapshot.data)
        const s = environment.subscribe(snapshot, next => onData(next.data))
        return () => s.dispose()
      },
      mutate(text, variables, data) {
        answer = data
        commitMutation(environment, {
          mutation: nodeOf(text),
          variables,
          updater: (store, result) => {
            store
              .get(variables.input.followeeId)
              ?.setValue('create' in result.userFollow, 'isFollowed', {
                followerId: variables.input.followerId,
              })
          },
        })
      },
    }
  },
}
