import type {Texts} from '../texts'

export const onboardingInterests: Texts['onboardingInterests'] = {
  title: 'Wat wil je graag zien?',
  subtitle: 'Je algoritme leert mee terwijl je Tavik\ngebruikt, dit is pas het begin',
  chooseCount: 'Kies er {{count}}',
  loadError: 'De onderwerpen kunnen nu niet worden geladen. Probeer het opnieuw.',
}
