import type {Texts} from '../texts'

export const element: Texts['element'] = {
  authorProfile: 'Profil des Uploaders',
  mediaPages: 'Medienseiten',
  mediaPagePosition: 'Seite {{page}} von {{count}}',
  shareVia: 'Teilen über',
  saveToCameraRoll: 'In Galerie speichern',
  authorBadge: 'Uploader',
  savedBy: 'Gespeichert von',
  videoNoAudio: 'Dieses Video hat keinen Ton',
  viewExplicitContent: 'Expliziten Inhalt ansehen',
  saved: 'Gespeichert',
  saveAction: 'Speichern',
}
