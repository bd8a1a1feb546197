/*
 * Tries `whatHangs` on a small graph with shared imports and a circle.
 */
import { expect, test } from 'vitest';
import { whatHangs } from './first-script.mjs';

test('what hangs on an import is everything that only it brings along', () => {
  const imports = {
    game: ['repair', 'dashboard', 'names'],
    repair: ['manager'],
    manager: ['campaigns', 'posts', 'names'],
    campaigns: ['posts'],
    // They import each other.
    posts: ['campaigns'],
    dashboard: ['names', 'loaded before'],
    names: [],
  };
  const modules = Object.keys(imports).map((id) => ({ id, length: id === 'repair' ? 1 : 10 }));
  // Without `manager`, `campaigns` and `posts` go too, which makes 30. `repair` would make 31, but
  // `manager` alone is over nine tenths of that. `loaded before` has no length and is ignored.
  expect(whatHangs(modules, (id) => imports[id]).map(({ id, length, files }) => [id, length, files])).toEqual(
    [
      // Not `repair`, which is next to nothing without the manager.
      ['manager', 30, 3],
      ['dashboard', 10, 1],
      ['names', 10, 1],
      ['campaigns', 10, 1],
      ['posts', 10, 1],
    ],
  );
});
