import type {Texts} from '../texts'

export const feed: Texts['feed'] = {
  uploadingCount: '+{{displayCount}} en cours',
  uploadStateForElement: 'L’import de cet élément {{state}}',
  uploadState: {
    failed: 'a échoué',
    paused: 'est en pause',
    stopped: 'est arrêté',
  },
  failedElement: {
    generic: 'L’import de cet élément\na échoué.',
    lostInSpace: 'Cet élément\ns’est perdu dans l’espace.',
    privateInstagram: 'L’import a échoué.\nCe compte Instagram\nest privé.',
    restrictedInstagram: 'L’import a échoué.\nCe compte Instagram\nest restreint.',
    privatePinterest: 'L’import a échoué.\nCe compte Pinterest\nest privé.',
  },
  connectedElements_one: 'A enregistré {{count}} élément dans',
  connectedElements_other: 'A enregistré {{count}} éléments dans',
  their: 'son',
  profile: 'profil',
  publicElements: 'Éléments publics',
  uploadFailedForElement: 'L’import de cet élément a échoué',
}
