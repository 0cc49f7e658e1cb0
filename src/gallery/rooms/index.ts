import type {ComponentType} from 'react'
import {ArrangingRoom} from './ArrangingRoom'
import {AvatarsRoom} from './AvatarsRoom'
import {BarRoom} from './BarRoom'
import {ButtonsRoom} from './ButtonsRoom'
import {CanvasRoom} from './CanvasRoom'
import {ChatRoom} from './ChatRoom'
import {ChromeRoom} from './ChromeRoom'
import {CoachmarksRoom} from './CoachmarksRoom'
import {FeedbackRoom} from './FeedbackRoom'
import {HeaderRoom} from './HeaderRoom'
import {IconsRoom} from './IconsRoom'
import {InputsRoom} from './InputsRoom'
import {ListsRoom} from './ListsRoom'
import {PagerRoom} from './PagerRoom'
import {PhotosRoom} from './PhotosRoom'
import {RefreshRoom} from './RefreshRoom'
import {ShareCardsRoom} from './ShareCardsRoom'
import {SheetsRoom} from './SheetsRoom'
import {ShopRoom} from './ShopRoom'
import {TilesRoom} from './TilesRoom'
import {UploadsRoom} from './UploadsRoom'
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
  photos: PhotosRoom,
  coachmarks: CoachmarksRoom,
  icons: IconsRoom,
  lists: ListsRoom,
  tiles: TilesRoom,
  shop: ShopRoom,
  chat: ChatRoom,
  canvas: CanvasRoom,
  arranging: ArrangingRoom,
  'share-cards': ShareCardsRoom,
  uploads: UploadsRoom,
}
