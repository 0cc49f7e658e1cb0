export const canvas = {
  label: 'Canvas',
  viewCanvas: 'View canvas',
  open: 'Open',
  shareUnavailable: 'Canvas share is unavailable',
}
