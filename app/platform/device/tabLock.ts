/** A phone runs the app once: nobody else can hold a lock. */
export const acquireTabLock = async (_name: string) => () => {}
