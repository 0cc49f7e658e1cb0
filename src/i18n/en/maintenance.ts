export const maintenance = {
  title: 'A moment to breathe.',
  subtitle: 'Tavik is under maintenance and will be back shortly',
  openInstagramA11y: 'Open TAVIK Instagram',
  openXA11y: 'Open TAVIK on X',
}
