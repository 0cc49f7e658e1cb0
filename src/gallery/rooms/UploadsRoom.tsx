import {useEffect, useState} from 'react'
import {Text} from 'react-native'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {toPublishMedia} from '@/features/publish/album/toPublishMedia'
import {renderEditedImage} from '@/features/publish/editor/renderEditedImage'
import type {PublishMedia} from '@/features/publish/publishMedia'
import {
  enqueueMediaUploads,
  isUploadPlaceholderItem,
  UploadFeedStateTile,
  useLatestCompletedUpload,
  useReattachMediaUploads,
  useUploadGrid,
} from '@/features/uploads'
import {queryPhotoItems} from '@/platform/photos/photoLibrary'
import {Button} from '@/ui/buttons'
import {MasonryTile, tileHeight} from '@/ui/elements'
import {Masonry} from '@/ui/lists'
import {Shelf, Stage} from '../Shelf'

/** The user's own profile, as far as uploads go; best tried with the test service. */
export function UploadsRoom() {
  const userId = useSessionStore(session => session.user?.id ?? null)
  const elements = useOwnElements(userId)
  const {items, tileProps} = useUploadGrid({userId, clusterId: null}, elements)
  const [queuedCount, setQueuedCount] = useState(0)
  useReattachMediaUploads(true)

  return (
    <Shelf label={`${elements.length} elements`}>
      {userId ? (
        <Button
          text="Upload 12 pictures"
          onPress={async () => setQueuedCount(await uploadPictures(userId))}
        />
      ) : (
        <Button text="Sign in" onPress={() => void signIn()} />
      )}
      <Text>{queuedCount} queued</Text>
      <Stage height={600}>
        <Masonry
          items={items}
          heightOf={tileHeight}
          renderTile={(item, {width}) =>
            isUploadPlaceholderItem(item) ? (
              <UploadFeedStateTile itemWidth={width} {...tileProps} />
            ) : (
              <MasonryTile element={item} width={width} onPress={() => {}} />
            )
          }
        />
      </Stage>
      {elements.map(({id, image}) => (
        <Text key={id} testID="uploaded">
          {typeof image === 'object' && image && 'uri' in image ? image.uri : ''}
        </Text>
      ))}
    </Shelf>
  )
}

function useOwnElements(userId: string | null): readonly ElementTileItem[] {
  const [elements, setElements] = useState<readonly ElementTileItem[]>([])
  const latest = useLatestCompletedUpload({userId, clusterId: null})
  const latestId = latest?.jobId

  useEffect(() => {
    if (!userId) return
    const show = ({items}: {items: ElementTileItem[]}) => setElements(items)
    repositories.profile.getElements(null, null, 100).then(show, () => {})
  }, [userId, latestId])
  return elements
}

async function signIn() {
  await repositories.auth.login({identifier: 'wren', password: 'a long secret'})
  useSessionStore.getState().signIn(await repositories.feed.getMe())
}

async function uploadPictures(userId: string) {
  const {items} = await queryPhotoItems({first: 12, mediaTypes: ['photo']})
  const media = await Promise.all(items.map(toPublishMedia).map(editSome))
  return enqueueMediaUploads({userId, clusterId: null, media, post: null})
}

/** What the app makes of a photo lies elsewhere than the photos themselves. */
async function editSome(media: PublishMedia, index: number) {
  if (index % 4 > 0) return media
  const edit = {...media.edit, filter: 'mono'}
  return {...media, ...(await renderEditedImage({...media, edit}))}
}
