/** A phone runs the app once: nobody else can hold a lock. */
export const takeTabLock = async (_name: string) => () => {}
