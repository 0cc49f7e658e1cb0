/** Phones have none. */
export function useArrowKeys(_isFocused: boolean, _navigateByTapRatio: (ratio: number) => void) {}
