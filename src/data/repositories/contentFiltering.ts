import {createStore} from '@/platform/createStore'
import type {Maybe} from './mappers/maybe'
import type {ContentFilterLevel, ContentFilterSettings} from './records/account'
import {onSignOut} from './session/onSignOut'

export const DEFAULT_CONTENT_FILTERING: ContentFilterSettings = {
  aiGenerated: 'Show',
  suggestive: 'Blur',
  explicit: 'Blur',
}

const FROM_MILD_TO_STRICT: ContentFilterLevel[] = ['Show', 'Blur', 'Hide']

/** The strictest level of all that apply to the item. */
export function treatmentFor(
  item: {nsfw?: string | null; aiGenerated?: boolean | null},
  settings: ContentFilterSettings,
): ContentFilterLevel {
  const levels: ContentFilterLevel[] = ['Show']
  if (item.nsfw === 'EXPLICIT') levels.push(settings.explicit)
  if (item.nsfw === 'SUGGESTIVE') levels.push(settings.suggestive)
  if (item.aiGenerated) levels.push(settings.aiGenerated)
  return FROM_MILD_TO_STRICT.findLast(level => levels.includes(level)) ?? 'Show'
}

type ApiLevel = Uppercase<ContentFilterLevel>

export function toApiLevel(level: ContentFilterLevel): ApiLevel {
  return level.toUpperCase() as ApiLevel
}

export function fromApiLevel(
  apiLevel: Maybe<string>,
  otherwise: ContentFilterLevel = 'Show',
): ContentFilterLevel {
  return FROM_MILD_TO_STRICT.find(level => toApiLevel(level) === apiLevel) ?? otherwise
}

type ContentFilterState = {
  settings: ContentFilterSettings
  /** Elements that the user chose to see unblurred in this run of the app. */
  revealed: ReadonlySet<string>
  setSettings: (settings: ContentFilterSettings) => void
  reveal: (elementId: string) => void
}

export const useContentFilterStore = createStore<ContentFilterState>(({setState}) => ({
  settings: DEFAULT_CONTENT_FILTERING,
  revealed: new Set(),
  setSettings: settings => setState({settings}),
  reveal: elementId => setState(({revealed}) => ({revealed: new Set([...revealed, elementId])})),
}))

onSignOut(() =>
  useContentFilterStore.setState({settings: DEFAULT_CONTENT_FILTERING, revealed: new Set()}),
)
