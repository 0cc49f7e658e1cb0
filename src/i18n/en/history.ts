export const history = {
  count_one: '{{count}} element',
  count_other: '{{count}} elements',
  viewEmpty: 'Nothing viewed yet',
  downloadEmpty: 'Nothing downloaded yet',
}
