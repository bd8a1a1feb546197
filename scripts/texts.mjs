import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { relative, resolve } from 'node:path';
import { ensureInstalled } from './install.mjs';

ensureInstalled();
const { interfaceTexts } = await import('./interface-texts.mjs');

/**
 * Keeps the other languages up to date:
 *
 *     npm run texts                lists what is missing in `.cache/texts.json`, with a place for each translation. If a
 *                                  text was only changed, its old translations stand there
 *     npm run texts -- take        takes the translations that were written there
 *     npm run texts -- complete    fails while one is missing
 */
const FOLDER = resolve(import.meta.dirname, '../src/i18n/texts');
const CACHE = resolve(import.meta.dirname, '../.cache');
const LIST = resolve(CACHE, 'texts.json');

const english = [...interfaceTexts().keys()];
const languages = readdirSync(FOLDER).map((file) => file.replace('.json', ''));
const fileOf = (language) => resolve(FOLDER, `${language}.json`);
const read = (file) => JSON.parse(readFileSync(file, 'utf8'));
const gapsIn = (text) => (text.match(/\{\d+\}/g) ?? []).sort().join();

/** A new language has no translations at first, and the list would hide what else `npm run check` says. */
const NAMED = 30;

/**
 * Returns how many are missing. Until they are there, players read them in English. If the game used to say something
 * like it, the old translation is there to be changed.
 */
function list() {
  const written = existsSync(LIST) ? read(LIST) : {};
  const needed = new Set(english);
  const missing = {};
  for (const language of languages) {
    const known = read(fileOf(language));
    const old = Object.keys(known).filter((text) => !needed.has(text));
    for (const text of english.filter((each) => !known[each])) {
      const before = likest(text, old);
      missing[text] ??= before ? { insteadOf: before } : {};
      missing[text][language] = written[text]?.[language] || known[before] || '';
    }
  }
  mkdirSync(CACHE, { recursive: true });
  writeFileSync(LIST, `${JSON.stringify(missing, null, 1)}\n`);
  const texts = Object.entries(missing);
  console.log(
    `${texts.length} texts wait for a translation${texts.length ? ` in ${relative('.', LIST)}` : ''}.`,
  );
  for (const [text, { insteadOf }] of texts.slice(0, NAMED))
    console.log(`  ${text}${insteadOf ? `  (with the translations of "${insteadOf}")` : ''}`);
  if (texts.length > NAMED) console.log('  …');
  return texts.length;
}

/** From this share of common letter pairs on, somebody has changed a text rather than written a new one. */
const ALIKE = 0.6;

function likest(text, others) {
  const alike = others
    .filter((other) => gapsIn(other) === gapsIn(text))
    .map((other) => ({ other, share: shareOfPairs(text, other) }))
    .sort((one, other) => other.share - one.share)[0];
  return alike?.share >= ALIKE ? alike.other : undefined;
}

const pairsOf = (text) =>
  new Set([...text.toLowerCase()].map((_, place) => text.toLowerCase().slice(place, place + 2)));

function shareOfPairs(one, other) {
  const [first, second] = [pairsOf(one), pairsOf(other)];
  return (2 * [...first].filter((pair) => second.has(pair)).length) / (first.size + second.size);
}

function take() {
  const written = existsSync(LIST) ? read(LIST) : {};
  for (const language of languages) {
    const known = read(fileOf(language));
    for (const [text, { [language]: translation }] of Object.entries(written)) {
      if (!translation) continue;
      if (gapsIn(text) === gapsIn(translation)) known[text] = translation;
      else console.log(`${language} has other gaps: ${text} → ${translation}`);
    }
    const needed = english.filter((text) => Object.hasOwn(known, text));
    // While a text waits, what the game no longer says may be its old translation. `list` proposes that.
    const kept = needed.length < english.length ? Object.keys(known) : needed;
    // In the order of the alphabet, two people who add texts rarely touch the same lines.
    const texts = Object.fromEntries(kept.sort().map((text) => [text, known[text]]));
    writeFileSync(fileOf(language), `${JSON.stringify(texts, null, 1)}\n`);
    console.log(`${language}: ${needed.length} texts of ${english.length}`);
  }
}

const task = process.argv[2];
if (task === 'take') take();
else if (list() > 0 && task === 'complete') process.exitCode = 1;
