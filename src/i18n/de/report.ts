import type {Texts} from '../texts'

export const report: Texts['report'] = {
  title: 'Element melden',
  reportButton: 'Melden',
  captionTitle: 'Bild\u00ADunterschrift melden',
  captionPlaceholder: 'Was stimmt an dieser Bild\u00ADunterschrift nicht?',
  reasons: {
    caption: {
      title: 'Falsche Bild\u00ADunterschrift',
      description: 'Falsche Quellenangabe, falsche Tags',
    },
    offensive: {
      title: 'Beleidigend',
      description: 'Belästigung, Beschimpfung, Mobbing',
    },
    spam: {
      title: 'Spam',
      description: 'Minderwertige Inhalte oder Spam',
    },
    violence: {
      title: 'Gewalt',
      description: 'Hasserfüllte, drastische oder bedrohliche Inhalte',
    },
    nudity: {
      title: 'Nacktheit',
      description: 'Explizite Inhalte',
    },
  },
  confirm: {
    caption: {
      title: 'Bild\u00ADunterschrift melden?',
      description: 'Wir prüfen die Bild\u00ADunterschrift und greifen ein, wenn es nötig ist',
    },
    offensive: {
      title: 'Als beleidigend melden?',
      description: 'Unangemessene Inhalte werden entfernt',
    },
    spam: {
      title: 'Als Spam melden?',
      description: 'Hilf uns, die Qualität der Inhalte hochzuhalten',
    },
    violence: {
      title: 'Als Gewalt melden?',
      description: 'Gewalttätige Inhalte werden entfernt',
    },
    nudity: {
      title: 'Als unange\u00ADmessen melden?',
      descriptionPrefix: 'Anzügliche und explizite Inhalte sind auf Tavik erlaubt. Zum Ausblenden',
      descriptionLink: 'passe deine Einstellungen an',
    },
    default: {
      title: 'Inhalt melden?',
      description: 'Wir prüfen diesen Inhalt',
    },
  },
  success: {
    title: 'Meldung erhalten',
    description: 'Danke, dass du uns Bescheid gegeben hast.',
  },
}
