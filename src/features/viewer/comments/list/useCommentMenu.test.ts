import {renderHook} from '@testing-library/react'
import {aComment} from '@/data/repositories/testing/aComment'
import {useAlertStore} from '@/ui/feedback/alertStore'
import {useCommentMenu} from './useCommentMenu'

it.each([
  {body: '🌸'.repeat(30), message: '🌸'.repeat(30)},
  {body: '🌸'.repeat(31), message: `${'🌸'.repeat(30)}…`},
  {body: `${'a'.repeat(59)}🌸`, message: `${'a'.repeat(59)}…`},
])('names a long comment by its beginning, without half an emoji at its end', ({body, message}) => {
  const {result} = renderHook(useCommentMenu)
  result.current(aComment('1', {body}))

  expect(useAlertStore.getState().alert?.message).toBe(message)
})
