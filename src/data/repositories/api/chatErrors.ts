import {ApiError} from '@/data/client/apiError'
import {isText} from '@/platform/isRecord'
import {CHAT_ERROR_CODES, ChatError, type ChatErrorCode} from '../records/chat'

/** A refusal of the chat with its reason; any other trouble stays as it is. */
export function toChatError(error: unknown): unknown {
  if (!(error instanceof ApiError) || error.kind !== 'graphql') return error
  const extensions = error.graphQLErrors[0]?.extensions ?? {}
  const userIds = Array.isArray(extensions.userIds) ? extensions.userIds.filter(isText) : []
  return new ChatError(error.message, codeOf(extensions), userIds)
}

function codeOf({detail, code}: Record<string, unknown>): ChatErrorCode | null {
  const rule = CHAT_ERROR_CODES.find(known => known === detail)
  return rule ?? (code === 'NOT_FOUND' ? 'NOT_FOUND' : null)
}
