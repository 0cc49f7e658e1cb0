import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent: 'Código {{code}} (mock): no se ha enviado ningún SMS real',
  loginSimulated: 'Sesión simulada',
  signupSimulated: 'Registro simulado',
  contactsSyncSimulated: 'Sincronización simulada: tus contactos no se han subido',
}
