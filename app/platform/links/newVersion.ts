/** Phones have all scripts in one bundle. */
export const noteRetry = () => {}
