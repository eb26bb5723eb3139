let loader: HTMLElement | null = null

/** The loader of public/index.html is visible from the beginning. After a maintenance it may have to return. */
export function showPageLoader(label: string) {
  loader = document.getElementById('loader') ?? loader
  loader?.firstElementChild?.setAttribute('aria-label', label)
  // Adding it again would restart its animation.
  if (loader && !loader.isConnected) document.body.append(loader)
}

export function hidePageLoader() {
  loader = document.getElementById('loader') ?? loader
  loader?.remove()
}

/** The page shows its loader as soon as the browser has parsed it. */
export function getLoaderStart() {
  const [navigation] = performance.getEntriesByType?.('navigation') ?? []
  return navigation
    ? performance.timeOrigin + (navigation as PerformanceNavigationTiming).domInteractive
    : Date.now()
}
