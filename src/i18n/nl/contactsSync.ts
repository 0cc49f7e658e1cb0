import type {Texts} from '../texts'

export const contactsSync: Texts['contactsSync'] = {
  title: 'Vind je vrienden',
  subtitle: 'Kijk wie er al op Tavik is',
  primaryButton: 'Koppelen',
  syncedTitle: 'Ken je deze mensen?',
  syncedSubtitle: 'Vind ze op Tavik',
  syncedPrimaryButton: 'Bekijken',
  dataDisclosure: {
    title: 'Toegang tot contacten',
    body: 'Tavik uploadt je contacten om mensen te vinden die je kent en die al op Tavik zijn. Ze blijven privé en we delen ze nooit.',
    agree: 'Akkoord',
    decline: 'Niet nu',
  },
  permissionTitle: 'Toegang tot contacten',
  permissionMessage:
    'Geef in Instellingen toegang tot je contacten om vrienden op Tavik te vinden.',
  settingsButton: 'Instellingen',
  syncing: 'Contacten koppelen…',
  syncComplete: 'Contacten gekoppeld',
  syncFailed: 'Koppelen is mislukt',
}
