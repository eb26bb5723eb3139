/** Web pages have no store. */
export const askForReview = async () => false
