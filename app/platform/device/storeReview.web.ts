/** Pages are in no store. */
export const askForReview = async () => false
