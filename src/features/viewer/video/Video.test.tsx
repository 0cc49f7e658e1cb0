import {act, render} from '@testing-library/react'
import {AppState} from 'react-native'
import type * as PhoneVideo from './Video'

const mockPlayer = {play: jest.fn(), pause: jest.fn()}
jest.mock('expo', () => ({useEventListener() {}}))
jest.mock('expo-video', () => ({useVideoPlayer: () => mockPlayer, VideoView: () => null}))
// Browsers go on by themselves.
const {Video} = jest.requireActual<typeof PhoneVideo>('./Video.tsx')

it('goes on when the user comes back, as phones stop it when they leave', () => {
  let tellAppState!: (state: 'active' | 'background') => void
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    tellAppState = listener
    return {remove() {}}
  })
  render(<Video source="tide.mp4" isPlaying isMuted />)
  mockPlayer.play.mockClear()
  act(() => tellAppState('background'))
  expect(mockPlayer.play).not.toHaveBeenCalled()
  act(() => tellAppState('active'))
  expect(mockPlayer.play).toHaveBeenCalled()
})
