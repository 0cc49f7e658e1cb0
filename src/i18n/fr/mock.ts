import type {Texts} from '../texts'

export const mock: Texts['mock'] = {
  smsSent: 'SMS simulé (mock) : aucun vrai message n’a été envoyé. Utilisez le code {{code}}',
  loginSimulated: 'Connexion simulée',
  signupSimulated: 'Inscription simulée',
  contactsSyncSimulated: 'Synchronisation simulée : vos contacts n’ont pas été importés',
}
