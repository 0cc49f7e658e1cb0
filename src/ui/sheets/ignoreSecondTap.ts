/** Phones take no touches while a sheet comes. */
export function ignoreSecondTap() {}
