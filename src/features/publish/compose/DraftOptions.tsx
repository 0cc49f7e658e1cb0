import {memo} from 'react'
import {hasContent} from '../draft/publishDraft'
import {usePublishStore} from '../draft/publishStore'
import {PostOptions} from '../options/PostOptions'
import {useKeepDraft} from '../saved-drafts/useKeepDraft'

/** The options of the post in progress; they stay as they are while words are typed. */
export const DraftOptions = memo(function DraftOptions() {
  const {keepDraft} = useKeepDraft()
  const channel = usePublishStore(({draft}) => draft.channel)
  const community = usePublishStore(({draft}) => draft.community)
  const visibility = usePublishStore(({draft}) => draft.visibility)
  const audience = usePublishStore(({draft}) => draft.audience)

  return (
    <PostOptions
      value={{channel, community, visibility, audience}}
      onChange={usePublishStore.getState().update}
      // Looking for a community leads away from the post.
      onBeforeNavigate={() => !hasContent(usePublishStore.getState().draft) || keepDraft()}
    />
  )
})
