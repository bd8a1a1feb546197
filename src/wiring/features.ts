import { type Feature, provideFeatures } from '../shell/features';

/** Everything the player can open stands in some `feature.ts`. */
const files = import.meta.glob<Record<string, Feature>>('../**/feature.ts', { eager: true });

for (const [path, features] of Object.entries(files)) provideFeatures(Object.values(features), path);
