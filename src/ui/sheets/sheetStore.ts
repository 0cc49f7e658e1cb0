import {createStore} from '@/platform/createStore'

type SheetState = {
  /** Videos, for one, pause while it is above 0. */
  openSheetCount: number
  sheetDidPresent: () => void
  sheetDidDismiss: () => void
}

export const useSheetStore = createStore<SheetState>(({setState}) => ({
  openSheetCount: 0,
  sheetDidPresent: () => setState(state => ({openSheetCount: state.openSheetCount + 1})),
  sheetDidDismiss: () =>
    setState(state => ({openSheetCount: Math.max(0, state.openSheetCount - 1)})),
}))
