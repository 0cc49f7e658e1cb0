import type {Texts} from '../texts'

export const updateVersion: Texts['updateVersion'] = {
  title: 'Mise à jour disponible',
  subtitle: 'Installez la dernière version\nde l’application',
  action: 'Mettre à jour',
}
