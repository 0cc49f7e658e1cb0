export const a11y = {
  close: 'Close',
  more: 'More',
  menu: 'Menu',
  minimum: 'Minimum',
  maximum: 'Maximum',
  showPassword: 'Show password',
  hidePassword: 'Hide password',
  month: 'Month',
  day: 'Day',
  year: 'Year',
}
