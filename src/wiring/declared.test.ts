/*
 * Reads the game's source as text and compares what it declares with what is registered, shown and
 * played. The tests collect names with regular expressions and look for those that nothing answers
 * to, so a failure lists the forgotten names. The patterns depend on the layout of the code, such
 * as its indentation, and several tests therefore demand a minimum number of matches first. The
 * last two load modules and check that this adds nothing new, since whatever they register must be
 * there before a career is read.
 */
import { existsSync, readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { screensOf } from '../../testing/screens';
import { newCareer, richCareer } from '../../testing/showcase';
import { blankCareer } from '../core/record/career';
import { recordLists } from '../core/record/career-lists';
import { openerOf, phoneApps, viewOf } from '../shell/features';
import './features';
import { QUESTIONS } from './questions';
// Without the passing time, which only loads when a career has been read.
import './load';

/** The source of the game, to check things that the compiler can't. */
const sources = Object.entries(import.meta.glob(['../**/*.{ts,tsx}', '!../**/*.test.*'])).map(
  ([path, load]) => ({ path, load, text: readFileSync(new URL(path, import.meta.url), 'utf8') }),
);

test('whatever can be opened by name has a screen', () => {
  // Finds the interfaces indented by two spaces and takes their members, indented by four. Deeper
  // members are passed over.
  const names = sources.flatMap(({ text }) =>
    [...text.matchAll(/^ {2}interface (?:Views|Screens) \{\n(.*?)^ {2}\}/gms)].flatMap(([, body]) =>
      [...body!.matchAll(/^ {4}'?([\w-]+)'?\??:/gm)].map(([, name]) => name!),
    ),
  );
  expect(names.length).toBeGreaterThan(100);
  // A name may be a view or have an opener. Only one with neither is reported.
  expect(names.filter((name) => !viewOf(name) && !openerOf(name))).toEqual([]);
});

/**
 * The names of all screens that a new career and a rich one bring up. The next two tests look
 * things up here.
 */
const looked = new Set<string>([newCareer(), richCareer()].flatMap(screensOf).map(({ screen }) => screen));

test('every app is read and photographed with the other screens', () => {
  // An app without `load` has no screen to look at. For the others it is enough that one of their
  // keys was seen.
  const unseen = phoneApps().filter(
    ({ load, keys }) => load && !keys.some((key) => looked.has(`app ${key}`)),
  );
  expect(unseen.map(({ keys }) => keys[0])).toEqual([]);
});

test('so is every card that arrives by itself: questions, and how something has ended', () => {
  // Finds only names written as text directly in the call. A name passed in a variable would go
  // unnoticed.
  const told = sources.flatMap(({ text }) =>
    [...text.matchAll(/\btell(?:ForSure|Inside)\(\s*'([\w-]+)'/g)].map(([, name]) => name!),
  );
  expect(told.length).toBeGreaterThan(10);
  const names = new Set([...told, ...QUESTIONS.map(({ screen }) => screen)]);
  const unseen = [...names].filter((name) => !looked.has(name));
  expect(unseen, 'Add them to the feature.looks.ts beside their feature.ts').toEqual([]);
});

test('whatever has a price is played with it in the ten years', () => {
  const played = [
    ...sources.filter(({ path }) => path.endsWith('/feature.choices.ts')).map(({ text }) => text),
    readFileSync(new URL('../../testing/prison.ts', import.meta.url), 'utf8'),
  ].join('\n');
  // Recognises two spellings: a constant typed as `Price`, and an object that ends in `satisfies
  // Price`. Only exported constants at the start of a line count.
  const prices = sources.flatMap(({ text }) =>
    [...text.matchAll(/^export const (\w+)(?:: Price\b| = \{[^;]*\} satisfies Price;)/gm)].map(
      ([, name]) => name!,
    ),
  );
  expect(prices.length).toBeGreaterThan(30);
  // The word boundaries keep a price from counting as played just because a longer name contains
  // it.
  const unplayed = prices.filter((name) => !new RegExp(`\\b${name}\\b`).test(played));
  expect(unplayed, 'Add a choice to the feature.choices.ts beside their feature.ts').toEqual([]);
});

test('every picture that is named is there', () => {
  const named = sources.flatMap(({ text }) =>
    [...text.matchAll(/['"`](assets\/[\w/.-]+\.(?:jpg|png|webp|svg))['"`]/g)].map(([, path]) => path!),
  );
  expect(named.length).toBeGreaterThan(30);
  // The path is relative to the working directory, so the tests have to run from the root of the
  // project.
  expect(named.filter((path) => !existsSync(`public/${path}`))).toEqual([]);
});

test('what a feature adds to the career is kept, and known before a career is read', async () => {
  const adding = sources.filter(({ text }) => /^ {2}interface Career extends/m.test(text));
  // Noted before the modules are loaded below. A field that appears later was not registered by
  // the imports at the top, and a career read by then would have missed it.
  const fields = Object.keys(blankCareer());
  for (const { path, load, text } of adding) {
    const added = text.match(/interface Career extends (\w+)/)?.[1];
    // The interface only tells the compiler about the fields. This call, with the same type, has
    // to stand in the same source.
    expect(text, path).toContain(`keepInCareer<${added}>(`);
    await load();
    expect(Object.keys(blankCareer()), `${path} comes after the career was read`).toEqual(fields);
  }
});

test('whatever the player can leave unfinished is repaired when a career is read', async () => {
  // Copied before the drafts are loaded. A module that registers its list only now would make the
  // second look differ from this one.
  const known = recordLists.map(({ name }) => name);
  const drafts = sources.filter(({ text }) => /= unfinished</.test(text));
  await Promise.all(drafts.map(({ load }) => load()));
  expect(recordLists.map(({ name }) => name)).toEqual(known);
});
