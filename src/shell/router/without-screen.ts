/** The keys of places that are still loading or have failed to. */
export const withoutScreen = new Set<string>();
