export {MultilineInput} from './MultilineInput'
export {
  SEARCH_BAR_HEIGHT,
  SEARCH_INPUT_HEIGHT,
  SEARCH_INPUT_PADDING_LEFT,
  SEARCH_INPUT_PADDING_RIGHT,
  SearchField,
} from './SearchField'
export {SearchInput} from './SearchInput'
export {SearchInputBar} from './SearchInputBar'
export {Switch} from './Switch'
export {useInputColors} from './useInputColors'
