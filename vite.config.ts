import tailwindcss from '@tailwindcss/vite';
import { defineConfig } from 'vitest/config';
import type { TestSpecification } from 'vitest/node';
import { suitAlphabets } from './scripts/alphabets.mjs';
import { watchFirstScript } from './scripts/first-script.mjs';
import { bringIcons } from './scripts/icons.mjs';
import { passOnLicenses } from './scripts/licenses.mjs';
import { followLightLook } from './scripts/light-look.mjs';
import { followMovement } from './scripts/movement.mjs';
import { refuseNewerFunctions } from './scripts/older-browsers.mjs';
import { inFewParts } from './scripts/parts.mjs';
import { followTextSize } from './scripts/text-size.mjs';
import { madeUpCatalogue } from './testing/catalogue/server.ts';
import { groups } from './testing/groups.ts';
import { modulesByName } from './testing/journeys/modules-by-name.ts';

/**
 * Whole careers are played in `src/wiring`. If they began last, most processors would wait for them. Otherwise by name,
 * because tests that share their modules must always run in the same order.
 */
class LongestFirst {
  shard = async (files: TestSpecification[]) => files;
  sort = async (files: TestSpecification[]) => {
    const place = ({ moduleId }: TestSpecification) => `${!moduleId.includes('/src/wiring/')} ${moduleId}`;
    return files.toSorted((one, other) => (place(one) < place(other) ? -1 : 1));
  };
}

export default defineConfig({
  // Relative addresses, so that a native shell can show the built page straight from its files.
  base: './',
  plugins: [
    tailwindcss(),
    bringIcons(),
    inFewParts(),
    watchFirstScript(),
    refuseNewerFunctions(),
    passOnLicenses(),
    madeUpCatalogue(),
    modulesByName(),
  ],
  // Style modules touch only what carries a class of theirs: `pure` refuses everything else.
  css: {
    transformer: 'lightningcss',
    lightningcss: {
      cssModules: { pure: true },
      // Leaves `:dir()` as it is. It would only ask for the language of the page, not for the letters of a name.
      exclude: 4,
      visitor: {
        Declaration: { ...followTextSize, ...suitAlphabets, ...followMovement },
        Rule: followLightLook,
      },
    },
  },
  // The game may grow behind the launcher; what stands before it is watched above.
  build: {
    target: 'es2022',
    chunkSizeWarningLimit: 5_000,
    // On a slow computer, `npm start` would warn of slow plugins before it says where the game is.
    rolldownOptions: { checks: { pluginTimings: false } },
  },
  test: {
    projects: groups,
    setupFiles: ['testing/around-tests.ts'],
    // Threads load the game's modules a fifth faster than processes.
    pool: 'threads',
    // Long enough for a busy machine: it ends tests that hang, it doesn't measure.
    testTimeout: 300_000,
    hookTimeout: 60_000,
    sequence: { sequencer: LongestFirst },
  },
});
