export const walkthrough = {
  holdToLike: 'Hold on something you like',
  keepHolding: 'Keep holding',
  saved: 'Saved',
  chooseMore: 'Choose one more',
  enterTavik: 'Enter Tavik',
}
