export const updateVersion = {
  title: 'Update available',
  subtitle: 'Please update the app to the\nlatest version',
  action: 'Update',
}
