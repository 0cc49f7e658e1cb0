import {act, fireEvent, screen} from '@testing-library/react'
import {createRef} from 'react'
import {repositories} from '@/data/repositories/repositories'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aConversation} from '@/data/repositories/testing/aConversation'
import {aMessage} from '@/data/repositories/testing/aMessage'
import {aUser} from '@/data/repositories/testing/aUser'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {retractMessage} from '../../store/changing'
import {changeThread} from '../../store/chatStore'
import {withEvent} from '../../store/thread'
import {Composer, type ComposerHandle} from './Composer'

it.each([
  ['nothing', 'Message 1', ''],
  ['new words', 'Better words', 'Better words'],
])('leaves %s of an edit whose message is unsent', async (_, typed, left) => {
  await i18n.changeLanguage('en')
  useSessionStore.getState().signIn(aUser('ann'))
  const message = aMessage(1, {conversationId: typed})
  const {conversationId, id} = message
  changeThread(conversationId, thread => withEvent(thread, message, 1))
  const composer = createRef<ComposerHandle>()
  renderScreen('ChatThread', () => (
    <Composer
      ref={composer}
      conversationId={conversationId}
      conversation={aConversation(conversationId, 1)}
      nameOf={userId => userId}
    />
  ))
  const field = await screen.findByRole<HTMLTextAreaElement>('textbox')
  act(() => composer.current?.edit(message))
  fireEvent.change(field, {target: {value: typed}})
  expect(screen.getByText('Editing message')).toBeTruthy()

  const retracted = {...message, body: '', deletedAt: '2031-05-02'}
  jest.spyOn(repositories.chat, 'retractMessage').mockResolvedValue(retracted)
  await act(() => retractMessage(conversationId, id))
  expect(screen.queryByText('Editing message')).toBeNull()
  expect(field.value).toBe(left)
})
