export const a11y = {
  close: 'Close',
  more: 'More',
  menu: 'Menu',
  backToTop: 'Back to top',
  minimum: 'Minimum',
  maximum: 'Maximum',
  showPassword: 'Show password',
  hidePassword: 'Hide password',
  month: 'Month',
  day: 'Day',
  year: 'Year',
}
