import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent: 'SMS simulado (mock): nenhuma mensagem real foi enviada. Use o código {{code}}',
  loginSimulated: 'Login simulado',
  signupSimulated: 'Cadastro simulado',
  contactsSyncSimulated: 'Sincronização simulada: seus contatos não foram enviados',
}
