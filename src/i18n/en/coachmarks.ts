export const coachmarks = {
  holdToSave: 'Hold to save',
  swipeUpForSimilar: 'Swipe up to view similar elements',
}
