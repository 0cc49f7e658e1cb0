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

/** How long after the finger's lift a frame has another page, or at least its skeleton. */
export function timeChannelSwitch() {
  let pager = document.querySelector('[data-testid=element-grid]')
  while (pager.scrollWidth <= pager.clientWidth) pager = pager.parentElement
  const start = pager.scrollLeft
  const isFilled = () =>
    [...pager.querySelectorAll('[data-testid=element-grid], [data-testid=masonry-skeleton]')].some(
      page => Math.abs(page.getBoundingClientRect().left) < 1,
    )
  return new Promise(resolve => {
    const lifted = () => {
      const liftedAt = performance.now()
      const look = () => {
        if (pager.scrollLeft !== start && isFilled()) resolve(performance.now() - liftedAt)
        else requestAnimationFrame(look)
      }
      requestAnimationFrame(look)
    }
    document.addEventListener('touchend', lifted, {once: true, capture: true})
  })
}

/** How long after the finger's lift a frame has the viewer, with a picture. */
export function timeOpening() {
  return new Promise(resolve => {
    const lifted = () => {
      const liftedAt = performance.now()
      const look = () => {
        const pictures = document.querySelectorAll('[data-testid=similar-elements] img')
        const isShown = [...pictures].some(
          ({complete, naturalWidth}) => complete && naturalWidth > 0,
        )
        if (isShown) resolve(performance.now() - liftedAt)
        else requestAnimationFrame(look)
      }
      requestAnimationFrame(look)
    }
    document.addEventListener('touchend', lifted, {once: true, capture: true})
  })
}
