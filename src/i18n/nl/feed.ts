import type {Texts} from '../texts'

export const feed: Texts['feed'] = {
  uploadingCount: '+{{displayCount}} uploaden',
  uploadStateForElement: 'Upload van dit element {{state}}',
  uploadState: {
    failed: 'mislukt',
    paused: 'gepauzeerd',
    stopped: 'gestopt',
  },
  failedElement: {
    generic: 'Import van dit element\nis mislukt.',
    lostInSpace: 'Dit element is\nverdwaald in de ruimte.',
    privateInstagram: 'Import mislukt.\nDit Instagram-account\nis privé.',
    restrictedInstagram: 'Import mislukt.\nDit Instagram-account\nis beperkt.',
    privatePinterest: 'Import mislukt.\nDit Pinterest-account\nis privé.',
  },
  connectedElements_one: 'Heeft {{count}} element opgeslagen in',
  connectedElements_other: 'Heeft {{count}} elementen opgeslagen in',
  their: 'het eigen',
  profile: 'profiel',
  publicElements: 'Openbare elementen',
  uploadFailedForElement: 'Upload van dit element mislukt',
}
