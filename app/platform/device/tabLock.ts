/** A phone runs a single instance of the app, which needs no lock. */
export const acquireTabLock = async (_name: string) => () => {}
