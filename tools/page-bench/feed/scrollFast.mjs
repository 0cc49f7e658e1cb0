/** Runs inside the page: scrolls at 4,000 px/s and watches what the user would see. */
export async function scrollFast(duration) {
  const scroller = [...document.querySelectorAll('div')].find(
    element =>
      /auto|scroll/.test(getComputedStyle(element).overflowY) && element.scrollHeight > 1e4,
  )
  const from = scroller.scrollTop
  let looks = 0
  let blanks = 0
  let mostTiles = 0

  const figures = await countFrames(duration, ({frames, elapsed}) => {
    if (frames % 10 === 0) look()
    scroller.scrollTop = from + elapsed * 4
  })
  return {
    ...figures,
    'blank spots, %': (blanks / looks) * 100,
    'mounted tiles, most': mostTiles,
    'page elements': document.querySelectorAll('*').length,
  }

  function look() {
    for (const x of [0.25, 0.75]) {
      for (const y of [0.05, 0.35, 0.65, 0.95]) {
        looks++
        // A point alone could lie in the gap between two tiles.
        if (isBlank(x, y) && isBlank(x, y - 0.01)) blanks++
      }
    }
    const holders = [...scroller.querySelectorAll('div')].filter(
      element => element.offsetHeight > 1e4,
    )
    mostTiles = Math.max(mostTiles, ...holders.map(holder => holder.childElementCount))
  }

  function isBlank(x, y) {
    const found = document.elementFromPoint(innerWidth * x, innerHeight * y)
    // Only what holds the tiles is taller than the window.
    return found.getBoundingClientRect().height > innerHeight
  }
}
