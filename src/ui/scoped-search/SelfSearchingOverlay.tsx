import {type ComponentProps, useRef, useState} from 'react'
import {ScopedSearchOverlay} from './ScopedSearchOverlay'

type SelfSearchingOverlayProps<Item extends {id: string}> = Omit<
  ComponentProps<typeof ScopedSearchOverlay<Item>>,
  'onTermChange' | 'results'
> & {
  search: (term: string) => Promise<readonly Item[]>
}

/** A scoped search for pages that have no list of their own to fill. */
export function SelfSearchingOverlay<Item extends {id: string}>({
  search,
  ...overlay
}: SelfSearchingOverlayProps<Item>) {
  const [results, setResults] = useState<readonly Item[] | null>(null)
  const newestTerm = useRef('')

  async function find(term: string) {
    newestTerm.current = term
    const found = term ? await search(term).catch(() => []) : null
    if (newestTerm.current === term) setResults(found)
  }

  return (
    <ScopedSearchOverlay {...overlay} results={results} onTermChange={term => void find(term)} />
  )
}
