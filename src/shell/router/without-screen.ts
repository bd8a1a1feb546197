/**
 * The keys of places that are still loading or have failed to. They stand apart from the way, because the launcher can
 * fail to load, too, and knows no way.
 */
export const withoutScreen = new Set<string>();
