/*
 * Holds the labels in the source code to the wording of `ENGLISH`, and keeps the game's own words
 * out of elements that are never translated. Both tests parse the sources instead of running them,
 * and visit their literals or elements. They gather what they find and compare it with an empty
 * list at the end, so one failure names many places.
 */
import { readFileSync } from 'node:fs';
import { parseSync, Visitor } from 'vite';
import { expect, test } from 'vitest';
import { ENGLISH } from './english.data';

/**
 * Texts that differ from the table on purpose, because their wording was decided for a certain screen. Don't add
 * others: use the wording of the table.
 */
const SAID_OTHERWISE = [
  'AWARDS SEASON',
  'Active tour',
  'Add cover',
  'Add text',
  'BACK',
  'BORROW',
  'BUZZ',
  'Balance:',
  'CAPACITY',
  'CAREER EVOLUTION',
  'Cash on hand',
  'Cover art',
  'Create merch',
  'Delete project',
  'Digital sales',
  'ENERGY',
  'EXPLICIT CONTENT',
  'Edit album info',
  'FANS',
  'Fans gained',
  'Genre:',
  'HOME',
  'In Vault',
  'LAST WEEK',
  'LIFETIME STREAMS',
  'Lifetime streams',
  'Live',
  'MUSIC',
  'Monthly listeners',
  'Music videos',
  'NOMINATED',
  'NOMINATIONS',
  'NPC editor',
  'Net worth',
  'New Project',
  'No releases yet.',
  'Not Enough Energy',
  'PLAYS',
  'Pre-save campaign',
  'Press run',
  'Project details',
  'REPAY',
  'ROTATE',
  'Release date',
  'Release date:',
  'Remove',
  'Risk:',
  'SONGS',
  'STREAMS',
  'Save & backup',
  'Skill Lab',
  'Sort by',
  'Streaming revenue',
  'TALLY',
  'TOP SONGS.',
  'Tease tracklist',
  'Tickets on sale',
  'UPLOAD',
  'Upcoming Season',
  'VAULT',
  'WITHDRAW',
  'WORLD',
];

const WORDS: ReadonlySet<string> = new Set(Object.values(ENGLISH));
const plain = (text: string) => text.toLowerCase().replace(/[.!:…]+$/, '');
/**
 * "Release date:" and "RELEASE DATE" both become "release date" here. If two texts of the table
 * share such a form, the later one is suggested, but both are accepted, because `WORDS` is asked
 * for the exact text.
 */
const byPlain = new Map([...WORDS].map((text) => [plain(text), text]));

test('a label says what the table says, capitals and dots included', () => {
  const missed = new Map<string, string>();
  const sources = Object.keys(import.meta.glob(['../**/*.{ts,tsx}', '!../**/*.{test,looks,choices,d}.*']));
  for (const path of sources) {
    const note = ({ value }: { value: unknown }) => {
      // Literals are also numbers, null and patterns, hence `String`. A JSX text may run over
      // several lines, so its breaks become single spaces.
      const text = String(value).replace(/\s+/g, ' ').trim();
      const meant = byPlain.get(plain(text));
      // Texts with a small first letter are units or not visible at all, so they are ignored.
      if (meant && !WORDS.has(text) && /^\p{Lu}/u.test(text))
        missed.set(text, `"${meant}", not "${text}": ${path}`);
    };
    const text = readFileSync(new URL(path, import.meta.url), 'utf8');
    new Visitor({ JSXText: note, Literal: note }).visit(parseSync(path, text).program);
  }
  expect(sources.length).toBeGreaterThan(1_000);
  // Has to run before the last check: `delete` takes the agreed exceptions out, and is false for
  // one that no source says any more or that the table now contains.
  for (const text of SAID_OTHERWISE)
    expect(missed.delete(text), `"${text}" is said nowhere any more`).toBe(true);
  expect([...missed.values()]).toEqual([]);
});

test('only what somebody has typed is marked with its own direction, because that is never translated', () => {
  const marked: string[] = [];
  for (const path of Object.keys(import.meta.glob(['../**/*.tsx', '!../**/*.{test,looks}.*']))) {
    const text = readFileSync(new URL(path, import.meta.url), 'utf8');
    if (!text.includes('dir="auto"')) continue;
    new Visitor({
      JSXElement({ openingElement, children }) {
        const isMarked = openingElement.attributes.some(
          (each) =>
            each.type === 'JSXAttribute' &&
            each.name.name === 'dir' &&
            each.value?.type === 'Literal' &&
            each.value.value === 'auto',
        );
        // Only text written directly in the element counts. `{name}` is no JSXText, and signs or
        // single letters beside it are allowed.
        const words = children.filter((child) => child.type === 'JSXText' && /\p{L}{2}/u.test(child.value));
        if (isMarked && words.length > 0)
          marked.push(`${path}: ${text.slice(words[0]!.start, words[0]!.end).trim()}`);
      },
    }).visit(parseSync(path, text).program);
  }
  expect(marked).toEqual([]);
});
