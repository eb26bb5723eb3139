/** A phone runs a single instance of the app, without other tabs. */
export const respondToTabs = (_read: () => Promise<unknown>) => {}
export const queryTabs = async (_timeout?: number): Promise<unknown[]> => []
export const broadcastToTabs = (_news: unknown) => {}
export const onTabReturn = (_listener: () => void) => () => {}
export const onTabMessage = (_listener: (news: unknown) => void) => () => {}
