import {userIdOf} from '../people'
import {AVATARS} from '../pictures'

type SuggestedPerson = {
  username: string
  isVerified: boolean
  avatar: number | undefined
  reason?: string
  mostPopularClusterName?: string
}

export const EMIL = 'emil'
export const NOAH = 'noahbennett'

/** Whom the mock user could follow, in the order of the suggestions. */
export const SUGGESTED_PEOPLE: SuggestedPerson[] = [
  {
    ...person('moodwright', 0, false),
    reason: 'OWNER_OF_CLUSTER_YOU_FOLLOW',
    mostPopularClusterName: 'Rooms Worth Keeping',
  },
  person('paper.garden', 1, true),
  person('linnea', 2, true),
  person(EMIL, 3, true),
  person('claraduval', 0, true),
  person('slowshelf', 1, false),
  person('foundform', 2, false),
  person(NOAH, 3, true),
  person('ida94', 0, false),
  person('mkt27', 1, false),
]

function person(username: string, avatar: number, isVerified: boolean): SuggestedPerson {
  return {username, avatar: AVATARS[avatar], isVerified}
}

export function suggestedPerson(userId: string): SuggestedPerson | undefined {
  return SUGGESTED_PEOPLE.find(({username}) => userIdOf(username) === userId)
}
