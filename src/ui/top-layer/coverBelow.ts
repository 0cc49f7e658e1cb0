const covers = new Map<HTMLElement, number>()

/** Takes all that lies below a layer out of reach, until the returned function is called. */
export function coverBelow(layer: HTMLElement): () => void {
  const covered = elementsBelow(layer)
  for (const element of covered) cover(element, 1)
  return () => {
    for (const element of covered) cover(element, -1)
  }
}

/** What comes earlier in the page lies below; a sheet's own shade takes taps. */
function elementsBelow(layer: HTMLElement): HTMLElement[] {
  const below: HTMLElement[] = []
  for (
    let part: Element | null = layer;
    part && part !== document.body;
    part = part.parentElement
  ) {
    for (let other = part.previousElementSibling; other; other = other.previousElementSibling) {
      if (!(other instanceof HTMLElement) || other.matches('[data-vaul-overlay]')) continue
      const isCoveredByItsOwner = other.inert && !covers.has(other)
      if (!isCoveredByItsOwner) below.push(other)
    }
  }
  return below
}

function cover(element: HTMLElement, change: 1 | -1) {
  const count = (covers.get(element) ?? 0) + change
  if (count > 0) covers.set(element, count)
  else covers.delete(element)
  element.inert = count > 0
}
