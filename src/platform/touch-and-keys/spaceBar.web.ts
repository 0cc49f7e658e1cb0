// A switch of the browser's own knows the space bar.
const PRESSED = '[role=checkbox], [role=radio], [role=tab], [role=switch]:not(input)'

/** Lets the space bar press more than buttons, as people expect of it: there it counts as Enter. */
export function startSpaceBar() {
  document.addEventListener('keydown', countAsEnter)
  document.addEventListener('keyup', countAsEnter)
}

function countAsEnter(event: KeyboardEvent) {
  const {type, key, target} = event
  if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches(PRESSED)) return
  // It would scroll as well.
  event.preventDefault()
  target.dispatchEvent(new KeyboardEvent(type, {key: 'Enter', bubbles: true}))
}
