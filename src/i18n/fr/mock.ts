import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent: 'Code {{code}} (mock) : aucun vrai SMS n’a été envoyé',
  loginSimulated: 'Connexion simulée',
  signupSimulated: 'Inscription simulée',
  contactsSyncSimulated: 'Synchronisation simulée : vos contacts n’ont pas été importés',
}
