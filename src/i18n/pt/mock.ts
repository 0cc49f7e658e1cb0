import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent: 'Código {{code}} (mock): nenhum SMS real foi enviado',
  loginSimulated: 'Login simulado',
  signupSimulated: 'Cadastro simulado',
  contactsSyncSimulated: 'Sincronização simulada: seus contatos não foram enviados',
}
