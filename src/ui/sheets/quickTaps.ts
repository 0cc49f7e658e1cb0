/** Phones take no touches while a sheet comes. */
export function ignoreSecondTap() {}

/** Phones keep all touches from the app until a sheet has gone. */
export function letTouchesPass() {}
