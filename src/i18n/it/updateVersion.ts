import type {Texts} from '../texts'

export const updateVersion: Texts['updateVersion'] = {
  title: 'Aggiornamento disponibile',
  subtitle: 'Aggiorna l’app all’ultima\nversione',
  action: 'Aggiorna',
}
