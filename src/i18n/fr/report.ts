import type {Texts} from '../texts'

export const report: Texts['report'] = {
  title: 'Signaler l’élément',
  reportButton: 'Signaler',
  captionTitle: 'Signaler la légende',
  captionPlaceholder: 'Qu’est-ce qui est incorrect dans cette légende ?',
  reasons: {
    caption: {
      title: 'Légende inexacte',
      description: 'Crédit erroné, tags incorrects',
    },
    offensive: {
      title: 'Offensant',
      description: 'Harcèlement, injures, intimidation',
    },
    spam: {
      title: 'Spam',
      description: 'Contenu de mauvaise qualité ou spam',
    },
    violence: {
      title: 'Violence',
      description: 'Contenu haineux, choquant ou menaçant',
    },
    nudity: {
      title: 'Nudité',
      description: 'Contenu explicite',
    },
  },
  confirm: {
    caption: {
      title: 'Signaler la légende ?',
      description: 'Nous examinerons la légende et agirons si nécessaire',
    },
    offensive: {
      title: 'Signaler comme offensant ?',
      description: 'Le contenu inapproprié sera retiré',
    },
    spam: {
      title: 'Signaler comme spam ?',
      description: 'Aidez-nous à préserver un contenu de qualité',
    },
    violence: {
      title: 'Signaler comme violent ?',
      description: 'Le contenu violent sera retiré',
    },
    nudity: {
      title: 'Signaler comme inapproprié ?',
      descriptionPrefix:
        'Les contenus suggestifs et explicites sont autorisés sur Tavik. Pour les masquer,',
      descriptionLink: 'ajustez vos Réglages',
    },
    default: {
      title: 'Signaler le contenu ?',
      description: 'Nous examinerons ce contenu',
    },
  },
  success: {
    title: 'Signalement reçu',
    description: 'Merci de nous avoir prévenus.',
  },
}
