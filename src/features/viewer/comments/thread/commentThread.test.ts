import {aComment} from '@/data/repositories/testing/aComment'
import {NEW_THREAD, type ThreadEvent, threadAfter} from './commentThread'

const replyTo = aComment('1')
const draft = {text: 'Hello', replyTo}
const sending: readonly ThreadEvent[] = [
  {type: 'opened', opening: 1},
  {type: 'drafted', draft},
  {type: 'changed', change: {changeId: 2, kind: 'send', comment: aComment('2'), draft}},
]

it.each<[string, ThreadEvent[], object]>([
  ['comes back with the comment that it answers', [], draft],
  [
    'gives way to what was written since',
    [{type: 'drafted', draft: {text: 'By the way'}}],
    {text: 'By the way', replyTo: null},
  ],
  ['stays away from the next opening', [{type: 'opened', opening: 3}], {text: '', replyTo: null}],
])('a comment that was refused %s', (_, meanwhile, expected) => {
  const events: ThreadEvent[] = [...sending, ...meanwhile, {type: 'refused', changeId: 2}]
  expect(events.reduce(threadAfter, NEW_THREAD).draft).toEqual(expected)
})
