import {lazy, Suspense} from 'react'

// Written out here, so that the bundler leaves the gallery out of a release.
const GalleryPage =
  __DEV__ || process.env.EXPO_PUBLIC_GALLERY === 'true'
    ? lazy(async () => ({default: (await import('./GalleryPage')).GalleryPage}))
    : null

/** Asked for by "?gallery" in the address, or by "?gallery=sheets" for a single room. */
export function isGalleryWanted(): boolean {
  return GalleryPage !== null && /[?&]gallery\b/.test(globalThis.location?.search ?? '')
}

/** Every part of the UI kit on one page, in place of the app, for developers and browser tests. */
export function Gallery() {
  return <Suspense>{GalleryPage && <GalleryPage />}</Suspense>
}
