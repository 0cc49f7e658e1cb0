import type {Texts} from '../texts'

export const onboardingInterests: Texts['onboardingInterests'] = {
  title: 'Was möchtest du sehen?',
  subtitle: 'Tavik lernt mit der Zeit, was du magst.\nDas hier ist nur der Anfang',
  chooseCount: 'Wähle {{count}} aus',
  loadError: 'Die Themen konnten gerade nicht geladen werden. Bitte versuche es erneut.',
}
