import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent: 'SMS simulado (mock): no se ha enviado ningún mensaje real. Usa el código {{code}}',
  loginSimulated: 'Inicio de sesión simulado',
  signupSimulated: 'Registro simulado',
  contactsSyncSimulated: 'Sincronización simulada: tus contactos no se han subido',
}
