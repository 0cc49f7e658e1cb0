const TITLE = 'h1, h2, [role="heading"]'
/** By then the libraries behind sheets and dialogs have stopped looking after the focus. */
const GIVE_BACK_MS = 50

/** Where the focus was before the first of several layers that follow each other. */
let lastOutside: HTMLElement | null = null

/** Leads the focus to the title of a layer; the returned function leads it back. */
export function enterLayer(layer: HTMLElement, content: HTMLElement): () => void {
  const before = focused()
  if (before && !before.closest('[role="dialog"]')) lastOutside = before

  const title = content.querySelector<HTMLElement>(TITLE)
  if (title && !layer.hasAttribute('aria-labelledby')) {
    title.id ||= `title-${crypto.randomUUID()}`
    layer.setAttribute('aria-labelledby', title.id)
  }
  // A field may have taken the focus by itself.
  if (!layer.contains(before)) focusQuietly(title ?? layer)

  layer.addEventListener('keydown', leadTabToFooter)

  return () => {
    setTimeout(() => {
      if (!focused()) (before?.isConnected ? before : lastOutside)?.focus({preventScroll: true})
    }, GIVE_BACK_MS)
  }
}

/** A sheet leads Tab in a circle, and its footer stands beside it. Browsers know the way by themselves. */
function leadTabToFooter(event: KeyboardEvent) {
  const hasFooter = (event.currentTarget as Element).nextElementSibling !== null
  if (event.key === 'Tab' && hasFooter) event.stopPropagation()
}

function focused(): HTMLElement | null {
  const element = document.activeElement
  return element instanceof HTMLElement && element !== document.body ? element : null
}

function focusQuietly(element: HTMLElement) {
  element.tabIndex = -1
  element.style.outline = 'none'
  element.focus({preventScroll: true})
}
