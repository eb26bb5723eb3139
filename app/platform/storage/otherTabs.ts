/** A phone runs the app once, so nobody else knows more. */
export const answerTabs = (_read: () => Promise<unknown>) => {}
export const askTabs = async (_longestWait?: number): Promise<unknown[]> => []
export const tellTabs = (_news: unknown) => {}
export const onTabReturn = (_listener: () => void) => () => {}
export const onTabNews = (_listener: (news: unknown) => void) => () => {}
