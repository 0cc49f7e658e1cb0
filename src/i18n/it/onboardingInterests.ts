import type {Texts} from '../texts'

export const onboardingInterests: Texts['onboardingInterests'] = {
  title: 'Cosa ti piacerebbe vedere?',
  subtitle: 'Tavik imparerà cosa ti piace,\nquesto è solo l’inizio',
  chooseCount: 'Scegline {{count}}',
  loadError: 'Impossibile caricare gli argomenti al momento. Riprova.',
}
