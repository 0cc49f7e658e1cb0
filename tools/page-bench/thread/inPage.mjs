/** Runs inside the page: scrolls up at 4,000 px/s and watches what the user would see. */
export async function fling(duration) {
  const scroller = [...document.querySelectorAll('div')].find(
    element =>
      /auto|scroll/.test(getComputedStyle(element).overflowY) &&
      element.scrollHeight > element.clientHeight + 100,
  )
  let looks = 0
  let blanks = 0

  const figures = await countFrames(duration, ({frames, sinceLast}) => {
    if (frames % 5 === 0) look()
    scroller.scrollTop += Math.min(sinceLast, 50) * 4
  })
  return {...figures, 'blank spots, %': (blanks / looks) * 100}

  function look() {
    for (const y of [0.1, 0.4, 0.7]) {
      looks++
      const spots = [0.1, 0.3, 0.5, 0.7, 0.9].flatMap(x => [isBlank(x, y), isBlank(x, y - 0.02)])
      if (spots.every(Boolean)) blanks++
    }
  }

  function isBlank(x, y) {
    const found = document.elementFromPoint(innerWidth * x, innerHeight * y)
    return found.getBoundingClientRect().height > innerHeight / 2
  }
}

/** Runs inside the page: how many frames pass between the tap on "Send" and the message. */
export async function send() {
  const field = document.querySelector('textarea')
  const setValue = Object.getOwnPropertyDescriptor(HTMLTextAreaElement.prototype, 'value').set
  setValue.call(field, 'A new message')
  field.dispatchEvent(new Event('input', {bubbles: true}))
  await new Promise(resolve => setTimeout(resolve, 300))

  const buttons = document.querySelectorAll('[role=button]')
  await new Promise(requestAnimationFrame)
  const start = performance.now()
  buttons[buttons.length - 1].click()
  let frames = 1
  while (await new Promise(resolve => requestAnimationFrame(() => resolve(!isShown())))) frames++
  // The frame is out once the next task runs.
  await new Promise(resolve => setTimeout(resolve, 0))
  return {'frames until sent is shown': frames, 'ms until then': performance.now() - start}

  function isShown() {
    return [...document.querySelectorAll('div')].some(
      ({childElementCount, textContent}) => !childElementCount && textContent === 'A new message',
    )
  }
}
