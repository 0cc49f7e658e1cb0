import type {Texts} from '../texts'

export const contactsSync: Texts['contactsSync'] = {
  title: 'Trova i tuoi amici',
  subtitle: 'Scopri chi è già su Tavik',
  primaryButton: 'Sincronizza',
  syncedTitle: 'Forse li conosci',
  syncedSubtitle: 'Trovali su Tavik',
  syncedPrimaryButton: 'Vedi chi c’è',
  dataDisclosure: {
    title: 'Accesso ai contatti',
    body: 'Tavik carica i tuoi contatti per trovare le persone che conosci e che sono già su Tavik. Restano privati e non li condividiamo mai.',
    agree: 'Accetta',
    decline: 'Non ora',
  },
  permissionTitle: 'Accesso ai contatti',
  permissionMessage:
    'Consenti l’accesso ai contatti nelle Impostazioni per trovare i tuoi amici su Tavik.',
  settingsButton: 'Impostazioni',
  syncing: 'Sincronizzazione…',
  syncComplete: 'Contatti sincronizzati',
  syncFailed: 'Sincronizzazione fallita',
}
