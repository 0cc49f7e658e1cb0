import type {Texts} from '../texts'

export const feed: Texts['feed'] = {
  uploadingCount: '+{{displayCount}} im Upload',
  uploadStateForElement: 'Upload für dieses Element {{state}}',
  uploadState: {
    failed: 'fehlgeschlagen',
    paused: 'pausiert',
    stopped: 'gestoppt',
  },
  failedElement: {
    generic: 'Import dieses Elements\nfehlgeschlagen.',
    lostInSpace: 'Dieses Element\nging im All verloren.',
    privateInstagram: 'Import fehlgeschlagen.\nDieses Instagram-Konto\nist privat.',
    restrictedInstagram: 'Import fehlgeschlagen.\nDieses Instagram-Konto\nist eingeschränkt.',
    privatePinterest: 'Import fehlgeschlagen.\nDieses Pinterest-Konto\nist privat.',
  },
  connectedElements_one: '{{count}} Element gespeichert in',
  connectedElements_other: '{{count}} Elemente gespeichert in',
  their: 'dem eigenen',
  profile: 'Profil',
  publicElements: 'Öffentliche Elemente',
  uploadFailedForElement: 'Upload für dieses Element fehlgeschlagen',
}
