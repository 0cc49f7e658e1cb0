import {repositories} from '@/data/repositories/repositories'
import {onEvent} from '../store/events'

let stopListening: (() => void) | undefined

/** Keeps the conversations up to date for as long as somebody is signed in. */
export function startChatSync() {
  // Placeholder: what is missed while the line is down is still to be asked for.
  stopListening ??= repositories.chat.subscribe(onEvent)
}

export function stopChatSync() {
  stopListening?.()
  stopListening = undefined
}
