export {
  SEARCH_BAR_HEIGHT,
  SEARCH_INPUT_HEIGHT,
  SEARCH_INPUT_PADDING_LEFT,
  SEARCH_INPUT_PADDING_RIGHT,
  SEARCH_INPUT_TEXT_MARGIN_LEFT,
} from './SearchField'
export {SearchInput} from './SearchInput'
export {SearchInputBar} from './SearchInputBar'
