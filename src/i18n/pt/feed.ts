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
    privateInstagram: 'A importação falhou.\nEste Instagram\né privado.',
    restrictedInstagram: 'A importação falhou.\nEste Instagram\né restrito.',
    privatePinterest: 'A importação falhou.\nEste Pinterest\né privado.',
  },
  connectedElements_one: 'Salvou {{count}} elemento em',
  connectedElements_other: 'Salvou {{count}} elementos em',
  their: 'seu',
  profile: 'perfil',
  publicElements: 'Elementos públicos',
  uploadFailedForElement: 'O envio deste elemento falhou',
}
