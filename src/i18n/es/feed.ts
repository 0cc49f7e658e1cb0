import type {Texts} from '../texts'

export const feed: Texts['feed'] = {
  uploadingCount: '+{{displayCount}} subiendo',
  uploadStateForElement: 'La subida de este elemento {{state}}',
  uploadState: {
    failed: 'ha fallado',
    paused: 'está en pausa',
    stopped: 'se ha detenido',
  },
  failedElement: {
    generic: 'No se ha podido importar\neste elemento.',
    lostInSpace: 'Este elemento\nse ha perdido en el espacio.',
    privateInstagram: 'Importación fallida.\nEsta cuenta de Instagram\nes privada.',
    restrictedInstagram: 'Importación fallida.\nEsta cuenta de Instagram\nestá restringida.',
    privatePinterest: 'Importación fallida.\nEsta cuenta de Pinterest\nes privada.',
  },
  connectedElements_one: 'Ha guardado {{count}} elemento en',
  connectedElements_other: 'Ha guardado {{count}} elementos en',
  their: 'su',
  profile: 'perfil',
  publicElements: 'Elementos públicos',
  uploadFailedForElement: 'La subida de este elemento ha fallado',
}
