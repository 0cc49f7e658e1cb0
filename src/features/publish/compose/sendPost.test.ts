import {service} from '@/data/repositories/testing/service'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {emptyDraft} from '../draft/publishDraft'
import {defaultEdit} from '../publishMedia'
import {sendPost} from './sendPost'

it('publishes nothing in the name of whoever signs in while the photos are made ready', async () => {
  const {signIn, signOut} = useSessionStore.getState()
  service.serves('blob:1', async () => {
    await Promise.resolve()
    signOut()
    signIn(aUser('ben'))
    return new Response('a picture')
  })
  const photo = {
    id: '1',
    kind: 'image',
    uri: 'blob:1',
    width: 4,
    height: 3,
    mimeType: 'image/jpeg',
    fileName: 'vase.jpg',
    fileSize: null,
    durationMs: null,
    edit: defaultEdit(),
  } as const

  signIn(aUser('ann'))
  const post = {...emptyDraft('media', {type: 'profile'}), media: [photo]}
  await expect(sendPost(post, key => key)).rejects.toHaveProperty('kind', 'unauthenticated')
})
