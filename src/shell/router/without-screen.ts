/** The keys of places whose screen is on its way or has failed. */
export const withoutScreen = new Set<string>();
