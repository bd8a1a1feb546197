/*
 * Builds the game into a folder, serves it to the browser through routes, and then opens every
 * place with its scripts and styles cut off. `cut` is the switch that the route handler reads:
 * while it is 'not', files come from the build, and afterwards each request is refused and noted
 * in `asked`.
 */
import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import { build } from 'vite';
import { nameOf } from '../looks';
import { enterCareer, readiness, visit } from './every-screen';
import { expect, test } from './journey';
import { namedModules } from './modules-by-name';

const FOLDER = '.cache/whole-game';

/** The game in its parts, as players get it, but journeys can open each screen by its name. */
const buildGame = () =>
  build({
    configFile: 'vite.config.ts',
    mode: 'whole-game',
    logLevel: 'error',
    build: {
      outDir: FOLDER,
      emptyOutDir: true,
      rolldownOptions: {
        input: { index: 'index.html', ...namedModules() },
        preserveEntrySignatures: 'strict',
        output: { entryFileNames: '[name].js', strictExecutionOrder: true },
      },
    },
  });

test('once everything is there, every screen opens without a network and after an update', async ({
  page,
}) => {
  test.slow();
  await buildGame();
  let cut: 'not' | 'offline' | 'updated' = 'not';
  const asked: string[] = [];
  await page.route(/\.(js|css|ts|tsx)$/, async (route) => {
    const { pathname } = new URL(route.request().url());
    // A journey asks for a module by its source name, so `/src/core/state.ts` is looked up as
    // `src/core/state.ts.js` in the folder. Names that end in `.js` or `.css` stay as they are.
    const file = resolve(FOLDER, `.${pathname.replace(/\.tsx?$/, '$&.js')}`);
    if (cut !== 'not') asked.push(`${cut}: ${pathname}`);
    if (cut === 'offline') await route.abort('internetdisconnected');
    else if (cut === 'updated' || !existsSync(file)) await route.fulfill({ status: 404 });
    else await route.fulfill({ path: file });
  });
  await page.route(/\/$/, (route) => route.fulfill({ path: `${FOLDER}/index.html` }));

  // The wait begins before the career is entered, because a response that came earlier would be
  // missed.
  const everything = page.waitForResponse(/\/rest-[^/]*\.js/);
  const ready = readiness(page);
  const all = await enterCareer(page, 'rich', {});
  // Places with the same name collapse into one, and the last of them stays.
  const places = new Map(all.map((place) => [nameOf(place), place]));
  await everything;
  // The journey itself also fetches what it needs.
  await visit(page, all.find(({ taps }) => taps)!, ready);

  const faults: string[] = [];
  for (const [number, place] of [...places.values()].entries()) {
    // The two kinds of failure take turns: places 0, 2, 4 get a 404 and places 1, 3, 5 a lost
    // connection.
    cut = number % 2 ? 'offline' : 'updated';
    await visit(page, place, ready);
    const trouble = page.getByText(
      /^(Load Failed|The game didn't load\..*|Something went wrong on this screen\.)$/,
    );
    if (await trouble.first().isVisible()) faults.push(nameOf(place));
  }
  // A place may not even ask for a file, so a request that failed without visible trouble counts,
  // too.
  expect([faults, asked]).toEqual([[], []]);
});
