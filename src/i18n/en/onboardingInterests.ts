export const onboardingInterests = {
  title: 'What would you like to see?',
  subtitle: 'Your algorithm will evolve as you use\nTavik, this is just to get you started',
  chooseCount: 'Choose {{count}}',
  loadError: 'Could not load topics right now. Please try again.',
}
