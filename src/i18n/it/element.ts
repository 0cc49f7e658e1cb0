import type {Texts} from '../texts'

export const element: Texts['element'] = {
  authorProfile: 'Profilo di chi ha caricato',
  mediaPages: 'Pagine dei contenuti',
  mediaPagePosition: 'Pagina {{page}} di {{count}}',
  shareVia: 'Condividi con',
  saveToCameraRoll: 'Salva in galleria',
  authorBadge: 'Ha caricato',
  savedBy: 'Salvato da',
  videoNoAudio: 'Questo video non ha audio',
  viewExplicitContent: 'Mostra contenuto esplicito',
  saved: 'Salvato',
  saveAction: 'Salva',
}
