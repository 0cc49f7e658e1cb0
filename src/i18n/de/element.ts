import type {Texts} from '../texts'

export const element: Texts['element'] = {
  authorProfile: 'Wer es hochgeladen hat',
  mediaPages: 'Medienseiten',
  mediaPagePosition: 'Seite {{page}} von {{count}}',
  shareVia: 'Teilen über',
  saveToCameraRoll: 'In Galerie speichern',
  authorBadge: 'Hochgeladen',
  savedBy: 'Gespeichert von',
  video: 'Video',
  videoSound: 'Ton des Videos',
  videoNoAudio: 'Dieses Video hat keinen Ton',
  viewExplicitContent: 'Expliziten Inhalt ansehen',
  saved: 'Gespeichert',
  saveAction: 'Speichern',
}
