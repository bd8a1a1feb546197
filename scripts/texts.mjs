import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { resolve } from 'node:path';
import { interfaceTexts } from './interface-texts.mjs';

/**
 * Keeps the other languages up to date:
 *
 *     npm run texts            how many texts each language lacks
 *     npm run texts -- es      writes what Spanish lacks into numbered lists in `.cache/texts`
 *     npm run texts -- es take takes the translations, which stand beside each list as `es-1.done.txt`
 */
const FOLDER = resolve(import.meta.dirname, '../src/i18n/texts');
const LISTS = resolve(import.meta.dirname, '../.cache/texts');
const LINES = 600;

const [code, isTaking] = process.argv.slice(2);
const english = [...interfaceTexts().keys()];
const fileOf = (language) => resolve(FOLDER, `${language}.json`);
const textsOf = (language) =>
  existsSync(fileOf(language)) ? JSON.parse(readFileSync(fileOf(language), 'utf8')) : {};
const missing = (texts) => english.filter((text) => !Object.hasOwn(texts, text));

const gapsIn = (text) => (text.match(/\{\d+\}/g) ?? []).sort().join();
const onOneLine = (text) => text.replaceAll('\\', '\\\\').replaceAll('\n', '\\n').replaceAll('\t', ' ');
const asWritten = (line) => line.replaceAll(/\\(n|\\)/g, (_, sign) => (sign === 'n' ? '\n' : '\\'));

function list() {
  const texts = missing(textsOf(code));
  mkdirSync(LISTS, { recursive: true });
  for (const file of readdirSync(LISTS)) if (file.startsWith(`${code}-`)) rmSync(resolve(LISTS, file));
  for (let from = 0; from < texts.length; from += LINES) {
    const lines = texts
      .slice(from, from + LINES)
      .map((text, place) => `${from + place + 1}\t${onOneLine(text)}`);
    writeFileSync(resolve(LISTS, `${code}-${from / LINES + 1}.txt`), `${lines.join('\n')}\n`);
  }
  console.log(`${texts.length} texts are missing. They lie in .cache/texts.`);
}

function take() {
  const known = textsOf(code);
  const pairs = (file) =>
    readFileSync(resolve(LISTS, file), 'utf8')
      .split('\n')
      .filter((line) => line.includes('\t'))
      .map((line) => [line.slice(0, line.indexOf('\t')).trim(), line.slice(line.indexOf('\t') + 1)]);
  const files = readdirSync(LISTS).filter((file) => file.startsWith(`${code}-`));
  const asked = new Map(files.filter((file) => !file.includes('done')).flatMap(pairs));
  let faults = 0;
  for (const [number, line] of files.filter((file) => file.includes('done')).flatMap(pairs)) {
    const text = asWritten(asked.get(number) ?? '');
    const translation = asWritten(line).trim();
    if (!text || !translation || gapsIn(text) !== gapsIn(translation)) {
      faults += 1;
      console.log(`${number}: ${text} → ${translation}`);
    } else known[text] = translation;
  }
  const inOrder = english.filter((text) => Object.hasOwn(known, text)).map((text) => [text, known[text]]);
  mkdirSync(FOLDER, { recursive: true });
  writeFileSync(fileOf(code), `${JSON.stringify(Object.fromEntries(inOrder), null, 1)}\n`);
  console.log(
    `${inOrder.length} texts of ${english.length}. ${faults} lines have another number or other gaps.`,
  );
}

if (code) (isTaking ? take : list)();
else {
  const languages = existsSync(FOLDER) ? readdirSync(FOLDER).map((file) => file.replace('.json', '')) : [];
  for (const language of languages) console.log(`${language}: ${missing(textsOf(language)).length} missing`);
}
