import type {Texts} from '../texts'

export const updateVersion: Texts['updateVersion'] = {
  title: 'Update beschikbaar',
  subtitle: 'Werk de app bij naar de\nnieuwste versie',
  action: 'Bijwerken',
}
