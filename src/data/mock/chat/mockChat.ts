import {ChatState} from './chatState'
import {seededChats} from './seededChats'

/** The one chat of the mock world, whichever way it is asked. */
export const mockChat = new ChatState(seededChats)
