import {treatmentFor, useContentFilterStore} from '@/data/repositories/contentFiltering'
import type {ContentFilterLevel} from '@/data/repositories/records/account'
import type {SensitiveContent} from '@/data/repositories/records/images'

export const CONTENT_BLUR_RADIUS = 40

/** What the user has asked to see of such content. "Hide" stays, whatever was revealed. */
export function useContentTreatment(
  elementId: string,
  element: SensitiveContent,
): ContentFilterLevel {
  return useContentFilterStore(filter => treatmentBy(filter, elementId, element))
}

/** The same at this moment, for pictures that are drawn once. */
export function getContentTreatment(
  elementId: string,
  element: SensitiveContent,
): ContentFilterLevel {
  return treatmentBy(useContentFilterStore.getState(), elementId, element)
}

function treatmentBy(
  {settings, revealed}: ReturnType<typeof useContentFilterStore.getState>,
  elementId: string,
  element: SensitiveContent,
): ContentFilterLevel {
  const treatment = treatmentFor(element, settings)
  return treatment === 'Blur' && revealed.has(elementId) ? 'Show' : treatment
}
