import {act, fireEvent, screen} from '@testing-library/react'
import {repositories} from '@/data/repositories/repositories'
import {aConversation} from '@/data/repositories/testing/aConversation'
import {aMessage} from '@/data/repositories/testing/aMessage'
import {i18n} from '@/platform/localisation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {refreshConversations} from '../../store/conversationPages'
import {ChatForwardSheet} from './ChatForwardSheet'

const message = aMessage(1)
const Sheet = () => <ChatForwardSheet message={message} myUserId="ann" onClose={() => {}} />

it('looks for a conversation beyond what was scrolled to, unless many match here', async () => {
  await i18n.changeLanguage('en')
  const pages = ['Kiln', 'Glaze', 'Clay'].map((name, page) => ({
    items: Array.from({length: 20}, (_, place) =>
      aConversation(`${name} ${place}`, 100 - 20 * page - place, {kind: 'group', name}),
    ),
    nextCursor: page < 2 ? `${page + 1}` : null,
  }))
  const getConversations = jest
    .spyOn(repositories.chat, 'getConversations')
    .mockImplementation(async after => pages[Number(after ?? 0)]!)
  await refreshConversations()
  renderScreen('ChatThread', Sheet)

  const field = await screen.findByRole('textbox')
  fireEvent.change(field, {target: {value: 'k'}})
  await act(async () => {})
  expect(getConversations).toHaveBeenCalledTimes(1)
  fireEvent.change(field, {target: {value: 'clay'}})
  expect(await screen.findAllByText('Clay')).not.toHaveLength(0)
})
