import type {Texts} from '../texts'

export const feed: Texts['feed'] = {
  uploadingCount: '+{{displayCount}} enviando',
  uploadStateForElement: 'O envio deste elemento {{state}}',
  uploadState: {
    failed: 'falhou',
    paused: 'está pausado',
    stopped: 'foi interrompido',
  },
  failedElement: {
    generic: 'A importação deste\nelemento falhou.',
    lostInSpace: 'Este elemento\nse perdeu no espaço.',
    privateInstagram: 'A importação falhou.\nEsta conta do Instagram\né privada.',
    restrictedInstagram: 'A importação falhou.\nEsta conta do Instagram\né restrita.',
    privatePinterest: 'A importação falhou.\nEsta conta do Pinterest\né privada.',
  },
  connectedElements_one: 'Salvou {{count}} elemento em',
  connectedElements_other: 'Salvou {{count}} elementos em',
  their: 'seu',
  profile: 'perfil',
  publicElements: 'Elementos públicos',
  uploadFailedForElement: 'O envio deste elemento falhou',
}
