import {renderHook} from '@testing-library/react'
import {aComment} from '@/data/repositories/testing/aComment'
import {useAlertStore} from '@/ui/feedback/alertStore'
import {useCommentMenu} from './useCommentMenu'

it('names a long comment by its beginning, without half an emoji at its end', () => {
  const {result} = renderHook(useCommentMenu)
  const start = `${'a'.repeat(59)}🌸`
  result.current(aComment('1', {body: `${start}🌸`}))

  expect(useAlertStore.getState().alert?.message).toBe(`${start}…`)
})
