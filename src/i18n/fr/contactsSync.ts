import type {Texts} from '../texts'

export const contactsSync: Texts['contactsSync'] = {
  title: 'Retrouvez vos amis',
  subtitle: 'Voyez qui est déjà là',
  primaryButton: 'Synchroniser',
  syncedTitle: 'Vous les connaissez ?',
  syncedSubtitle: 'Retrouvez-les sur Tavik',
  syncedPrimaryButton: 'Découvrir',
  dataDisclosure: {
    title: 'Accès aux contacts',
    body: 'Tavik importe vos contacts pour retrouver les personnes que vous connaissez et qui sont déjà sur Tavik. Ils restent privés et nous ne les partageons jamais.',
    agree: 'Accepter',
    decline: 'Pas maintenant',
  },
  permissionTitle: 'Accès aux contacts',
  permissionMessage:
    'Autorisez l’accès à vos contacts dans les Réglages pour retrouver vos amis sur Tavik.',
  settingsButton: 'Réglages',
  syncing: 'Synchronisation…',
  syncComplete: 'Contacts synchronisés',
  syncFailed: 'Échec de la synchronisation',
}
