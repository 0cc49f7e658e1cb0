/** Runs inside the page: counts frames and looks for holes in what the user sees. */
export async function watchFrames(duration) {
  let looks = 0
  let blanks = 0
  let bare = 0

  const figures = await countFrames(duration, ({frames}) => {
    // Looking takes time itself.
    if (frames % 20 === 0) look()
  })
  return {
    ...figures,
    'blank spots, %': (blanks / looks) * 100,
    'colour alone, %': (bare / looks) * 100,
    'page elements': document.querySelectorAll('*').length,
  }

  function look() {
    const drawn = [...document.querySelectorAll('img, [style*="background-"]')].map(element => ({
      box: element.getBoundingClientRect(),
      isPicture: element.complete || element.style.backgroundImage.startsWith('url'),
    }))
    for (const x of [0.1, 0.5, 0.9]) {
      for (const y of [0.05, 0.35, 0.65, 0.95]) {
        // A point alone could lie in the gap between two tiles.
        const found = [...drawnAt(drawn, x, y), ...drawnAt(drawn, x - 0.02, y - 0.01)]
        looks++
        if (found.length === 0) blanks++
        else if (!found.some(({isPicture}) => isPicture)) bare++
      }
    }
  }

  function drawnAt(drawn, x, y) {
    const [left, top] = [innerWidth * x, innerHeight * y]
    return drawn.filter(
      ({box}) => box.left <= left && box.right >= left && box.top <= top && box.bottom >= top,
    )
  }
}
