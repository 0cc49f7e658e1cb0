import type {Texts} from '../texts'

export const report: Texts['report'] = {
  title: 'Segnala elemento',
  reportButton: 'Segnala',
  captionTitle: 'Segnala didascalia',
  captionPlaceholder: 'Cosa c’è di sbagliato in questa didascalia?',
  reasons: {
    caption: {
      title: 'Didascalia inesatta',
      description: 'Attribuzione errata, tag sbagliati',
    },
    offensive: {
      title: 'Offensivo',
      description: 'Molestie, insulti, bullismo',
    },
    spam: {
      title: 'Spam',
      description: 'Contenuti di bassa qualità o spam',
    },
    violence: {
      title: 'Violenza',
      description: 'Contenuti d’odio, cruenti o minacciosi',
    },
    nudity: {
      title: 'Nudità',
      description: 'Contenuti espliciti',
    },
  },
  confirm: {
    caption: {
      title: 'Segnalare la didascalia?',
      description: 'Esamineremo la didascalia e, se serve, interverremo',
    },
    offensive: {
      title: 'Segnalare come offensivo?',
      description: 'I contenuti inappropriati verranno rimossi',
    },
    spam: {
      title: 'Segnalare come spam?',
      description: 'Aiutaci a mantenere alta la qualità dei contenuti',
    },
    violence: {
      title: 'Segnalare come violento?',
      description: 'I contenuti violenti verranno rimossi',
    },
    nudity: {
      title: 'Segnalare come inappro\u00ADpriato?',
      descriptionPrefix:
        'I contenuti allusivi ed espliciti sono consentiti su Tavik. Per nasconderli,',
      descriptionLink: 'modifica le Impostazioni',
    },
    default: {
      title: 'Segnalare il contenuto?',
      description: 'Esamineremo questo contenuto',
    },
  },
  success: {
    title: 'Segnalazione ricevuta',
    description: 'Grazie per avercelo fatto sapere.',
  },
}
