import type {ComponentType} from 'react'
import {AvatarsRoom} from './AvatarsRoom'
import {BarRoom} from './BarRoom'
import {ButtonsRoom} from './ButtonsRoom'
import {ChromeRoom} from './ChromeRoom'
import {CoachmarksRoom} from './CoachmarksRoom'
import {FeedbackRoom} from './FeedbackRoom'
import {HeaderRoom} from './HeaderRoom'
import {IconsRoom} from './IconsRoom'
import {InputsRoom} from './InputsRoom'
import {ListsRoom} from './ListsRoom'
import {PagerRoom} from './PagerRoom'
import {RefreshRoom} from './RefreshRoom'
import {SheetsRoom} from './SheetsRoom'
import {TilesRoom} from './TilesRoom'
import {VideoRoom} from './VideoRoom'

export const rooms: Record<string, ComponentType> = {
  buttons: ButtonsRoom,
  feedback: FeedbackRoom,
  sheets: SheetsRoom,
  chrome: ChromeRoom,
  bar: BarRoom,
  avatars: AvatarsRoom,
  inputs: InputsRoom,
  refresh: RefreshRoom,
  header: HeaderRoom,
  pager: PagerRoom,
  video: VideoRoom,
  coachmarks: CoachmarksRoom,
  icons: IconsRoom,
  lists: ListsRoom,
  tiles: TilesRoom,
}
