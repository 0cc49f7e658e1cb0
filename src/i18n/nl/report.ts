import type {Texts} from '../texts'

export const report: Texts['report'] = {
  title: 'Element rapporteren',
  reportButton: 'Rapporteren',
  captionTitle: 'Bijschrift rapporteren',
  captionPlaceholder: 'Wat klopt er niet aan dit bijschrift?',
  reasons: {
    caption: {
      title: 'Onjuist bijschrift',
      description: 'Verkeerde bronvermelding, onjuiste tags',
    },
    offensive: {
      title: 'Beledigend',
      description: 'Intimidatie, scheldwoorden, pesten',
    },
    spam: {
      title: 'Spam',
      description: 'Inhoud van lage kwaliteit of spam',
    },
    violence: {
      title: 'Geweld',
      description: 'Haatdragende, schokkende of bedreigende inhoud',
    },
    nudity: {
      title: 'Naaktheid',
      description: 'Expliciete inhoud',
    },
  },
  confirm: {
    caption: {
      title: 'Bijschrift rapporteren?',
      description: 'We bekijken het bijschrift en grijpen in als dat nodig is',
    },
    offensive: {
      title: 'Rapporteren als beledigend?',
      description: 'Ongepaste inhoud wordt verwijderd',
    },
    spam: {
      title: 'Rapporteren als spam?',
      description: 'Help ons de kwaliteit hoog te houden',
    },
    violence: {
      title: 'Rapporteren als geweld?',
      description: 'Gewelddadige inhoud wordt verwijderd',
    },
    nudity: {
      title: 'Rapporteren als ongepast?',
      descriptionPrefix:
        'Suggestieve en expliciete inhoud is toegestaan op Tavik. Wil je die verbergen,',
      descriptionLink: 'pas dan je Instellingen aan',
    },
    default: {
      title: 'Inhoud rapporteren?',
      description: 'We bekijken deze inhoud',
    },
  },
  success: {
    title: 'Melding ontvangen',
    description: 'Bedankt dat je het ons laat weten.',
  },
}
