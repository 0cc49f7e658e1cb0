import type {Texts} from '../texts'

export const home: Texts['home'] = {
  forYou: 'Pour vous',
  following: 'Abonnements',
  feedEmptyStateTitle: 'Votre fil prend forme',
  feedEmptyStateSubtitleForYou: 'Votre fil « Pour vous » se prépare.\nRevenez un peu plus tard',
  feedEmptyStateSubtitleFollowing:
    'Votre fil « Abonnements » se prépare.\nRevenez un peu plus tard',
  forYouLoadingTitle: 'Préparation de votre fil',
  forYouLoadingSubtitle: 'Vérification de « Pour vous ».',
  forYouRepairingTitle: 'Mise à jour de votre fil',
  forYouRepairingSubtitle: 'Actualisation de « Pour vous ».',
  forYouErrorTitle: 'Impossible de charger « Pour vous »',
  forYouErrorSubtitle: 'Veuillez réessayer.',
  discover: 'Découvrir',
  channelEmpty: 'Rien dans cette chaîne pour le moment',
  channels: {
    outfit: 'Tenues',
    outdoors: 'Plein air',
    campus: 'Vie étudiante',
    art: 'Art',
    photography: 'Photographie',
    film: 'Cinéma et séries',
  },
  channelPanel: {
    title: 'Chaînes',
    pinned: 'Épinglées',
    edit: 'Modifier',
    finishEdit: 'Terminé',
    recommended: 'Autres chaînes',
    tapToAdd: 'Touchez pour ajouter',
    minReached: 'Vous ne pouvez plus en retirer',
    communities: 'Communautés',
    discoverCommunities: 'Découvrir des communautés',
  },
}
