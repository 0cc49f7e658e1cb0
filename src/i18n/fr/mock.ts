import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent: 'Code {{code}} (mock)\u00A0: aucun vrai SMS n’a été envoyé',
  loginSimulated: 'Connexion simulée',
  signupSimulated: 'Inscription simulée',
  contactsSyncSimulated: 'Synchronisation simulée\u00A0: vos contacts n’ont pas été importés',
}
