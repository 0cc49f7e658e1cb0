import {useRef, useState} from 'react'
import type {TextInputInstance, TextInputProps} from 'react-native'
import {firstCodePoints} from '@/platform/codePoints'
import {POST_BODY_MAX} from '../draft/publishDraft'
import {usePublishStore} from '../draft/publishStore'
import {activeTopicQuery, replaceTopicQuery} from '../topics/topicWords'
import {placeCursor} from './placeCursor'
import {useLimitedField} from './useLimitedField'

/** Phones put the cursor behind a text that is new to the field; this comes after. */
const SETTLED_MS = 50

/** The text of the post. Topics and people come in where the cursor is. */
export function useBodyField() {
  const body = usePublishStore(({draft}) => draft.body)
  const input = useRef<TextInputInstance>(null)
  const [selection, setSelection] = useState({start: body.length, end: body.length})
  const {field, isFocused} = useLimitedField(body, POST_BODY_MAX, text =>
    usePublishStore.getState().update({body: text}),
  )

  function change(text: string, caret: number) {
    const kept = firstCodePoints(text, POST_BODY_MAX)
    const position = Math.min(caret, kept.length)
    usePublishStore.getState().update({body: kept})
    setSelection({start: position, end: position})
    setTimeout(() => input.current && placeCursor(input.current, position), SETTLED_MS)
  }

  function insert(text: string) {
    const {start, end} = selection
    change(body.slice(0, start) + text + body.slice(end), start + text.length)
  }

  function pickTopic(name: string) {
    const {start} = selection
    if (activeTopicQuery(body, start) === null) return insert(`#${name} `)
    const replaced = replaceTopicQuery(body, start, name)
    change(replaced.body, replaced.caret)
  }

  return {
    body,
    field: {
      ...field,
      ref: input,
      onSelectionChange: ({nativeEvent}) => setSelection(nativeEvent.selection),
    } satisfies TextInputProps & {ref: object},
    /** The topic being typed, if any. */
    topicQuery: isFocused ? activeTopicQuery(body, selection.start) : null,
    insert,
    pickTopic,
  }
}
