import type {Texts} from '../texts'

export const onboardingInterests: Texts['onboardingInterests'] = {
  title: 'Cosa ti piacerebbe vedere?',
  subtitle: 'Il tuo algoritmo si evolverà man mano che usi\nTavik, questo è solo l’inizio',
  chooseCount: 'Scegline {{count}}',
  loadError: 'Impossibile caricare gli argomenti al momento. Riprova.',
}
