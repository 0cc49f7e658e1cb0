/** Nothing to lend on the phone: it has photos of its own. */
export function lendSamplePhotos() {}
