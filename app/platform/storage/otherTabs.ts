/** A phone runs the app once, so nobody else knows more. */
export const respondToTabs = (_read: () => Promise<unknown>) => {}
export const queryTabs = async (_longestWait?: number): Promise<unknown[]> => []
export const broadcastToTabs = (_news: unknown) => {}
export const onTabReturn = (_listener: () => void) => () => {}
export const onTabMessage = (_listener: (news: unknown) => void) => () => {}
