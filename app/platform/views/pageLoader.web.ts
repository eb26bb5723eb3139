let loader: HTMLElement | null = null
let nextFrame = 0

/** The loader of public/index.html is visible from the beginning. After a maintenance it may have to return. */
export function showPageLoader(label: string) {
  loader = document.getElementById('loader') ?? loader
  cancelAnimationFrame(nextFrame)
  loader?.firstElementChild?.setAttribute('aria-label', label)
  // Adding it again would restart its animation.
  if (loader && !loader.isConnected) document.body.append(loader)
}

/**
 * Removes the loader once the browser has painted the app below it. WebKit paints the background of a new screen one
 * frame before its content, and the app's script can delay that next frame.
 */
export function hidePageLoader() {
  loader = document.getElementById('loader') ?? loader
  nextFrame = requestAnimationFrame(() => {
    nextFrame = requestAnimationFrame(() => loader?.remove())
  })
}

export const isPageLoaderShown = () => Boolean(document.getElementById('loader'))

/** The page shows its loader as soon as the browser has parsed it. */
export function getLoaderStart() {
  const [navigation] = performance.getEntriesByType?.('navigation') ?? []
  return navigation ? (navigation as PerformanceNavigationTiming).domInteractive : performance.now()
}
