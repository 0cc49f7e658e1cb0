import type {Texts} from '../texts'

export const contactsSync: Texts['contactsSync'] = {
  title: 'Finde deine Freunde',
  subtitle: 'Sieh, wer schon dabei ist',
  primaryButton: 'Verbinden',
  syncedTitle: 'Kennst du diese Leute?',
  syncedSubtitle: 'Finde sie auf Tavik',
  syncedPrimaryButton: 'Ansehen',
  dataDisclosure: {
    title: 'Zugriff auf Kontakte',
    body: 'Tavik lädt deine Kontakte hoch, um Leute zu finden, die du kennst und die schon auf Tavik sind. Deine Kontakte bleiben privat und wir geben sie niemals weiter.',
    agree: 'Zustimmen',
    decline: 'Nicht jetzt',
  },
  permissionTitle: 'Zugriff auf Kontakte',
  permissionMessage:
    'Erlaube in den Einstellungen den Zugriff auf deine Kontakte, um Freunde auf Tavik zu finden.',
  settingsButton: 'Einstellungen',
  syncing: 'Abgleich läuft …',
  syncComplete: 'Kontakte abgeglichen',
  syncFailed: 'Abgleich fehlgeschlagen',
}
