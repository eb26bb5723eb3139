export const showPageLoader = (_label: string) => {}

/** Removes the loader that a browser shows before the app has loaded. */
export const hidePageLoader = () => {}

export const isPageLoaderShown = () => false

/** When the user first saw the loader, by `performance.now()`. Phones show it once the app has its layout. */
export const getLoaderStart = () => performance.now()
