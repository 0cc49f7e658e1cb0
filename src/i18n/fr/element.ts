import type {Texts} from '../texts'

export const element: Texts['element'] = {
  authorProfile: 'Profil de l’auteur',
  mediaPages: 'Pages de médias',
  mediaPagePosition: 'Page {{page}} sur {{count}}',
  shareVia: 'Partager via',
  saveToCameraRoll: 'Enregistrer dans la galerie',
  authorBadge: 'Auteur',
  savedBy: 'Enregistré par',
  video: 'Vidéo',
  videoSound: 'Son de la vidéo',
  videoNoAudio: 'Cette vidéo n’a pas de son',
  viewExplicitContent: 'Voir le contenu explicite',
  saved: 'Enregistré',
  saveAction: 'Enregistrer',
}
