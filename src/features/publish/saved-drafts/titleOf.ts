import type {PublishDraft} from '../draft/publishDraft'

/** The first words that a draft has; none if it is untitled. */
export function titleOf({title, body, note, url}: PublishDraft): string {
  return title.trim() || firstLine(body) || firstLine(note) || url
}

function firstLine(text: string): string {
  return text.trim().split('\n', 1)[0] ?? ''
}
