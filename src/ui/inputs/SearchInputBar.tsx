import {SEARCH_BAR_HEIGHT, SearchField, type SearchFieldProps} from './SearchField'

type SearchInputBarProps = Omit<SearchFieldProps, 'height' | 'accessibilityLabel' | 'enterKeyHint'>

/** The lower of the two search fields, for headers. */
export function SearchInputBar(props: SearchInputBarProps) {
  return (
    <SearchField
      {...props}
      height={SEARCH_BAR_HEIGHT}
      accessibilityLabel={props.placeholder}
      enterKeyHint="search"
    />
  )
}
