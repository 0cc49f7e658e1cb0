import {screen} from '@testing-library/react'
import {aConversation} from '@/data/repositories/testing/aConversation'
import {aMessage} from '@/data/repositories/testing/aMessage'
import {renderScreen} from '@/ui/testing/renderScreen'
import {changeThread} from '../store/chatStore'
import {withEvent} from '../store/thread'
import {MessageList} from './MessageList'

it('names those who have left the group to screen readers, too', async () => {
  const cleo = {id: 'cleo', username: 'cleo', name: 'Cleo', avatar: null}
  const message = aMessage(1, {senderId: 'cleo', sender: cleo})
  changeThread('chat', thread => ({...withEvent(thread, message, 1), loaded: true}))
  const presses = {} as Parameters<typeof MessageList>[0]['presses']

  renderScreen('ChatThread', () => (
    <MessageList
      conversationId="chat"
      conversation={aConversation('chat', 1, {kind: 'group'})}
      nameOf={() => 'Deleted account'}
      highlightedId={undefined}
      presses={presses}
      onRetry={() => {}}
    />
  ))
  expect(await screen.findByLabelText('Cleo: Message 1')).toBeTruthy()
  expect(screen.getByRole('button', {name: 'Cleo'})).toBeTruthy()
})
