/** Browsers have no rating dialog. */
export const askForReview = async (): Promise<boolean> => false
