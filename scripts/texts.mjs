import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { ensureInstalled } from './install.mjs';

ensureInstalled();
const { interfaceTexts } = await import('./interface-texts.mjs');

/**
 * Keeps the other languages up to date:
 *
 *     npm run texts                lists what is missing in `.cache/texts.json`, with a place for each translation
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

/** Returns how many are missing. Until they are there, players read them in English. */
function list() {
  const missing = {};
  for (const language of languages) {
    const known = read(fileOf(language));
    for (const text of english) if (!known[text]) missing[text] = { ...missing[text], [language]: '' };
  }
  mkdirSync(CACHE, { recursive: true });
  writeFileSync(LIST, `${JSON.stringify(missing, null, 1)}\n`);
  const texts = Object.keys(missing);
  console.log(`${texts.length} texts wait for a translation.`);
  for (const text of texts) console.log(`  ${text}  (${Object.keys(missing[text]).join(', ')})`);
  return texts.length;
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
    // In the order of the alphabet, two people who add texts rarely touch the same lines.
    const needed = english.filter((text) => Object.hasOwn(known, text)).sort();
    const texts = Object.fromEntries(needed.map((text) => [text, known[text]]));
    writeFileSync(fileOf(language), `${JSON.stringify(texts, null, 1)}\n`);
    console.log(`${language}: ${needed.length} texts of ${english.length}`);
  }
}

const task = process.argv[2];
if (task === 'take') take();
else if (list() > 0 && task === 'complete') process.exitCode = 1;
