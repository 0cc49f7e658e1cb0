import type {Texts} from '../texts'

export const element: Texts['element'] = {
  authorProfile: 'Profiel van de uploader',
  mediaPages: 'Mediapagina’s',
  mediaPagePosition: 'Pagina {{page}} van {{count}}',
  shareVia: 'Delen via',
  saveToCameraRoll: 'Opslaan in galerij',
  authorBadge: 'Uploader',
  savedBy: 'Opgeslagen door',
  video: 'Video',
  videoSound: 'Geluid van de video',
  videoNoAudio: 'Deze video heeft geen geluid',
  viewExplicitContent: 'Expliciete inhoud bekijken',
  saved: 'Opgeslagen',
  saveAction: 'Opslaan',
}
