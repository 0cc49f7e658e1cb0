import type {Texts} from '../texts'

export const updateVersion: Texts['updateVersion'] = {
  title: 'Actualización disponible',
  subtitle: 'Actualiza la aplicación a la\núltima versión',
  action: 'Actualizar',
}
