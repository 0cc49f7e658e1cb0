export {MultilineInput} from './MultilineInput'
export {
  SEARCH_BAR_HEIGHT,
  SEARCH_INPUT_HEIGHT,
  SEARCH_INPUT_PADDING_LEFT,
  SEARCH_INPUT_PADDING_RIGHT,
} from './SearchField'
export {SearchInput} from './SearchInput'
export {SearchInputBar} from './SearchInputBar'
export {useInputColors} from './useInputColors'
