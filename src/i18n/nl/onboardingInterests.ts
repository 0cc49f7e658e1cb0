import type {Texts} from '../texts'

export const onboardingInterests: Texts['onboardingInterests'] = {
  title: 'Wat wil je graag zien?',
  subtitle: 'Je algoritme groeit mee terwijl je Tavik\ngebruikt, dit is alleen om te beginnen',
  chooseCount: 'Kies er {{count}}',
  loadError: 'De onderwerpen kunnen nu niet worden geladen. Probeer het opnieuw.',
}
