import type {Texts} from '../texts'

export const element: Texts['element'] = {
  authorProfile: 'Profilo dell’autore',
  mediaPages: 'Pagine dei contenuti',
  mediaPagePosition: 'Pagina {{page}} di {{count}}',
  shareVia: 'Condividi tramite',
  saveToCameraRoll: 'Salva in galleria',
  authorBadge: 'Autore',
  savedBy: 'Salvato da',
  video: 'Video',
  videoSound: 'Audio del video',
  videoNoAudio: 'Questo video non ha audio',
  viewExplicitContent: 'Mostra contenuto esplicito',
  saved: 'Salvato',
  saveAction: 'Salva',
}
