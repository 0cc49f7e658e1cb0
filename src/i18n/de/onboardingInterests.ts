import type {Texts} from '../texts'

export const onboardingInterests: Texts['onboardingInterests'] = {
  title: 'Was möchtest du sehen?',
  subtitle: 'Dein Algorithmus lernt dazu, während du Tavik nutzt.\nDas hier ist nur der Anfang',
  chooseCount: 'Wähle {{count}} aus',
  loadError: 'Die Themen konnten gerade nicht geladen werden. Bitte versuche es erneut.',
}
