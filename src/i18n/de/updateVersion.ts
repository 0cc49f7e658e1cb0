import type {Texts} from '../texts'

export const updateVersion: Texts['updateVersion'] = {
  title: 'Update verfügbar',
  subtitle: 'Bitte aktualisiere die App auf die\nneueste Version',
  action: 'Aktualisieren',
}
