import {memo} from 'react'
import {Text, View} from 'react-native'
import {navigate} from '@/platform/pages/navigation'
import {createStyles} from '@/platform/theme'
import {plainNoteText} from '@/ui/elements'
import {MAX_IMAGES} from '../draft/publishDraft'
import {usePublishStore} from '../draft/publishStore'
import {MediaStrip} from '../media-strip/MediaStrip'
import type {PublishMedia} from '../publishMedia'
import {LinkCard} from './LinkCard'

/** What the post is about; it stays as it is while words are typed. */
export const PostSubject = memo(function PostSubject() {
  const kind = usePublishStore(({draft}) => draft.kind)
  const media = usePublishStore(({draft}) => draft.media)
  const note = usePublishStore(({draft}) => draft.note)
  const url = usePublishStore(({draft}) => draft.url)

  if (kind === 'media') return <PostMedia media={media} />
  return kind === 'note' ? <NoteCard note={note} /> : <LinkCard url={url} />
})

function PostMedia({media}: {media: readonly PublishMedia[]}) {
  const {setMedia, setEditIndex, setAddingMore} = usePublishStore.getState()
  const hasVideo = media.some(({kind}) => kind === 'video')

  return (
    <MediaStrip
      media={media}
      canAdd={!hasVideo && media.length < MAX_IMAGES}
      onOpen={position => {
        if (media[position]?.kind !== 'image') return
        setEditIndex(position)
        navigate('PublishEdit')
      }}
      onRemove={id => setMedia(media.filter(medium => medium.id !== id))}
      onReorder={ids => setMedia(ids.flatMap(id => media.find(medium => medium.id === id) ?? []))}
      onAdd={() => {
        setAddingMore(true)
        navigate('PublishAlbum')
      }}
    />
  )
}

function NoteCard({note}: {note: string}) {
  const styles = useStyles()
  return (
    <View style={styles.card}>
      <Text numberOfLines={8} style={styles.note}>
        {plainNoteText(note)}
      </Text>
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  card: {
    marginHorizontal: spacing.md,
    padding: spacing.md,
    borderRadius: borderRadius.md,
    backgroundColor: colors.elevated,
  },
  note: {...typography.large, lineHeight: 22, color: colors.primary},
}))
