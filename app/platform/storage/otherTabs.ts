/** A phone runs the app once, so nobody else knows more. */
export const answerTabs = (_read: () => Promise<unknown>) => {}
export const askTabs = async (): Promise<unknown[]> => []
