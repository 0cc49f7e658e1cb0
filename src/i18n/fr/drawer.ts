import type {Texts} from '../texts'

export const drawer: Texts['drawer'] = {
  upload: 'Importer',
  creatorStats: 'Mes statistiques',
  activity: 'Activité',
  following: 'Abonnements',
  viewHistory: 'Historique',
  downloadHistory: 'Téléchargements',
  invite: 'Inviter des amis',
  inviteMessage: 'Je suis sur Tavik, viens voir : {{url}}',
  help: 'Aide et commentaires',
}
