import type {Texts} from '../texts'

export const updateVersion: Texts['updateVersion'] = {
  title: 'Atualização disponível',
  subtitle: 'Atualize o app para a\nversão mais recente',
  action: 'Atualizar',
}
