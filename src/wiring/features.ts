import { type Feature, provideFeatures } from '../shell/features';

/** Every `feature.ts` of the game is found here automatically. */
const files = import.meta.glob<Record<string, Feature>>('../**/feature.ts', { eager: true });

for (const [path, features] of Object.entries(files)) provideFeatures(Object.values(features), path);
