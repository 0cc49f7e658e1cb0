const MAX_COUNT = 5

/** Remembers what was used last. */
export function createRecentPages<Page>() {
  const pages = new Map<string, Page>()

  function keep(id: string, page: Page) {
    // A map goes by the order in which its entries came.
    pages.delete(id)
    pages.set(id, page)
    const [oldest] = pages.keys()
    if (pages.size > MAX_COUNT && oldest !== undefined) pages.delete(oldest)
  }
  return {keep, get: (id: string) => pages.get(id)}
}
