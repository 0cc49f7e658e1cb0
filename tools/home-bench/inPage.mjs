// These run inside the page.

/** Notes when the first picture of an element shows, and when the splash has gone. */
export function noteFirstPicture() {
  let hadSplash = false
  function look() {
    const isPicture = image =>
      image.complete && image.naturalWidth > 0 && image.getBoundingClientRect().height > 100
    if (!globalThis.firstPictureAt && [...document.images].some(isPicture)) {
      globalThis.firstPictureAt = performance.now()
    }
    const hasSplash = document.querySelector('[data-testid=launch-symbol]') !== null
    if (hadSplash && !hasSplash) globalThis.splashLeftAt ??= performance.now()
    hadSplash ||= hasSplash
    requestAnimationFrame(look)
  }
  look()
}

/** How many frames pass, once the finger has left the screen, until another page moves in. */
export function countFramesAfterLift() {
  let pager = document.querySelector('[data-testid=element-grid]')
  while (pager.scrollWidth <= pager.clientWidth) pager = pager.parentElement
  return new Promise(resolve => {
    document.addEventListener(
      'touchend',
      () => {
        const start = pager.scrollLeft
        let frames = 0
        const look = () => {
          frames++
          if (pager.scrollLeft !== start) resolve(frames)
          else requestAnimationFrame(look)
        }
        requestAnimationFrame(look)
      },
      {once: true, capture: true},
    )
  })
}
