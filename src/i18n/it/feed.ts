import type {Texts} from '../texts'

export const feed: Texts['feed'] = {
  uploadingCount: '+{{displayCount}} in caricamento',
  uploadStateForElement: 'Caricamento di questo elemento {{state}}',
  uploadState: {
    failed: 'non riuscito',
    paused: 'in pausa',
    stopped: 'interrotto',
  },
  failedElement: {
    generic: 'Importazione di questo\nelemento non riuscita.',
    lostInSpace: 'Questo elemento\nsi è perso nello spazio.',
    privateInstagram: 'Importazione non riuscita.\nQuesto profilo Instagram\nè privato.',
    restrictedInstagram:
      'Importazione non riuscita.\nQuesto profilo Instagram\nha delle restrizioni.',
    privatePinterest: 'Importazione non riuscita.\nQuesto profilo Pinterest\nè privato.',
  },
  connectedElements_one: 'Ha salvato {{count}} elemento in',
  connectedElements_other: 'Ha salvato {{count}} elementi in',
  their: 'suo',
  profile: 'profilo',
  publicElements: 'Elementi pubblici',
  uploadFailedForElement: 'Caricamento di questo elemento non riuscito',
}
