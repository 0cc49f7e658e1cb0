import {useState} from 'react'
import {useChatErrorToast} from '../useChatErrorToast'

const REASONS = {
  CHAT_NOT_ADMIN: 'chat.errorNotAdmin',
  CHAT_LAST_ADMIN: 'chat.errorLastAdmin',
  CHAT_MEMBER_BLOCKED: 'chat.errorMemberBlocked',
} as const

/** Runs a change of a group, and tells why it was refused. */
export function useGroupAction() {
  const showError = useChatErrorToast()
  const [isBusy, setIsBusy] = useState(false)

  /** Whether it worked. */
  async function run(act: () => Promise<unknown>): Promise<boolean> {
    setIsBusy(true)
    try {
      await act()
      return true
    } catch (error) {
      showError(error, 'chat.actionFailed', REASONS)
      return false
    } finally {
      setIsBusy(false)
    }
  }
  return {isBusy, run}
}
