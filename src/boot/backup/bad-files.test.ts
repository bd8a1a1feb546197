/*
 * Feeds broken, foreign and altered backup files to the import and checks what the player sees and
 * what the store holds afterwards. Before each test a phone plays a small career in slot 1 and
 * exports it; the damaged, resealed and forged files are made from that text, `good`. A file is
 * either refused with a notice or leads to a question, and the restore starts when the test calls
 * its onRestore. Timers are fake, so the loops that wait for a restore must advance the clock
 * themselves. The longest test restores into slot 2 and watches that slot 1 stays as it was.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, song } from '../../../testing/careers';
import { openPhone, type Phone } from '../../../testing/phone';
import { type Dice, dice } from '../../../testing/world/dice';
import type { JsonRecord } from '../../platform/store/json';
import { backupIntegrityV2 } from './backup-file';
import { readBackupText } from './read-backup';

/**
 * The repetition gives 480 characters after the prefix, well over the 256 above which picturesOf
 * counts a text as a picture.
 */
const PICTURE = `data:image/jpeg;base64,${'/9j/4AAQ'.repeat(60)}`;
/** A few more letters, and it unfolds to billions of shapes. */
const DRAWING = `data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg">${'<use href="#a"/>'.repeat(20)}</svg>`;
/**
 * The data URLs in here are repeated past 256 characters too, so picturesOf would report one that
 * came through a restore, and the pattern in the last test would fail on it.
 */
const HOSTILE = [
  '"><img src=x onerror=alert(1)>',
  '</script><script>alert(1)</script>',
  'javascript:alert(1)',
  `data:text/html,${'<script>alert(1)</script>'.repeat(20)}`,
  `data:application/javascript;base64,${'YWxl'.repeat(90)}`,
  "');background:url(https://example.invalid/seen)",
  '@cvt-image-ref:@cvt-image-ref:avatar',
  DRAWING,
];

let phone: Phone;
let good: string;

beforeEach(async () => {
  vi.useFakeTimers();
  for (const level of ['info', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation(() => {});
  phone = await openPhone();
  const songs = [1, 2, 3].map((id) => song({ id, title: `Song ${id}`, coverArt: PICTURE + id }));
  await phone.play(1, career({ name: 'Ada', week: 30, cash: 12_345, avatar: PICTURE, songs }));
  good = (await phone.exportSlot(1))!;
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const CHANGED = 'This protected backup was changed or damaged after export.';
const IMPOSSIBLE = 'This older backup contains unsafe or impossible career data.';
const NO_BACKUP = 'That file is not a valid backup.';
const NO_CAREER = 'That backup is missing game data.';
const kept = { name: 'Ada', week: 3 };
/** Anybody can make a valid seal. */
const sealed = (fields: JsonRecord) => {
  const document = JSON.parse(good);
  Object.assign(document.state, fields);
  // Computed after the fields are replaced, so the file gets past the seal and the test reaches
  // the checks of the career itself.
  document.integrity = { career: backupIntegrityV2(document.state) };
  return JSON.stringify(document);
};

// The files are functions because the table is built while the module loads, before beforeEach has
// set `good`. Some are written as plain text on purpose: 1e999 is parsed to Infinity, which
// JSON.stringify would have turned into null, and "__proto__" in an object literal would set the
// prototype instead of a field.
test.each<[name: string, file: () => string, message: string]>([
  ['an empty file', () => '', NO_BACKUP],
  ['a file that was cut short', () => good.slice(0, -200), NO_BACKUP],
  ['lists within lists', () => `${'['.repeat(200_000)}${']'.repeat(200_000)}`, IMPOSSIBLE],
  ['a deep career', () => `{"name":"Ada","week":3,"a":${'['.repeat(90)}${']'.repeat(90)}}`, IMPOSSIBLE],
  ['more money', () => good.replace('"cash":12345', '"cash":99999'), CHANGED],
  ['no seal', () => good.replace('"integrity"', '"integrated"'), CHANGED],
  ['null', () => 'null', IMPOSSIBLE],
  ['a number', () => '7', IMPOSSIBLE],
  ['a list', () => '[]', IMPOSSIBLE],
  ["another program's settings", () => '{"theme":"dark","week":"Monday"}', IMPOSSIBLE],
  ['a way behind the record', () => '{"name":"Ada","week":3,"a":[{"__proto__":{"b":1}}]}', IMPOSSIBLE],
  ['a name that is none', () => '{"name":{"toString":1},"week":3}', IMPOSSIBLE],
  ['week 0', () => JSON.stringify({ ...kept, week: 0 }), IMPOSSIBLE],
  ['a date that is none', () => JSON.stringify({ ...kept, date: 'soon' }), IMPOSSIBLE],
  ['endless money', () => '{"name":"Ada","week":3,"cash":1e999}', IMPOSSIBLE],
  ['more fans than a week can work with', () => sealed({ fans: '1e308' }), IMPOSSIBLE],
  ['followers without an end', () => sealed({ chirpFollowers: 1e300 }), IMPOSSIBLE],
  ['a genre that takes minutes to read', () => sealed({ genre: 'ab: '.repeat(31) }), IMPOSSIBLE],
  ['a drawing that looks like a text', () => sealed({ avatar: ` ${DRAWING}` }), IMPOSSIBLE],
  ['a page without a career', () => JSON.stringify({ ...kept, name: 'Player' }), NO_CAREER],
  [
    'a career that would look like a free slot',
    () => JSON.stringify({ ...kept, name: 'New Career' }),
    NO_CAREER,
  ],
  [
    'a career of a newer game',
    () => JSON.stringify({ saveVersion: 99, state: kept }),
    'It comes from a newer game. Update yours first.',
  ],
])('%s is refused in one sentence', async (_name, file, message) => {
  // Counted before the choice, so that the last line proves a refusal sends no request to the
  // store at all.
  const requests = phone.store.requests.length;
  expect(await phone.choose(file(), 1)).toBeNull();
  expect(phone.notice()).toMatchObject({ status: 'error', message });
  expect(phone.store.requests.length).toBe(requests);
});

test('no figure of a stranger can stop the weeks, not even one that is stored as text', async () => {
  // As a number, an endless chirpFollowers is refused in the table above. As text it gets as far
  // as the question, so the figure has to be bounded by the time the career is loaded.
  const question = await phone.choose(sealed({ chirpFollowers: '1e308' }), 1);
  question!.onRestore();
  while (phone.session.isRestoring) await vi.advanceTimersByTimeAsync(50);
  expect((await phone.load(1))!.chirpFollowers).toBeLessThan(1e9);
});

test('a film is refused before it is read whole, a backup of any length is not', async () => {
  const [film, long] = [
    '\0'.repeat(5_000),
    JSON.stringify({ format: 'CVT_OFFLINE_BACKUP', a: '.'.repeat(5_000) }),
  ];
  // The limit itself still passes: 5,000 characters are refused at 4,999 and returned at 5,000.
  // The JSON text is longer than that and passes at 4,999, as it begins with the backup's format.
  await expect(readBackupText(new Blob([film]), 4_999)).rejects.toMatchObject({ message: NO_BACKUP });
  expect(await readBackupText(new Blob([film]), 5_000)).toBe(film);
  expect(await readBackupText(new Blob([long]), 4_999)).toBe(long);
});

test('a hundred damaged files change no stored career and bring in nothing that runs', async () => {
  const random = dice(6);
  const { name, cash, avatar, songs } = phone.state;
  const shown = { name, cash, avatar, songs };
  const stored = JSON.stringify(phone.store.stored('gameState_slot_1'));
  const exported = JSON.parse(good).state;
  let restored = 0;

  for (let file = 0; file < 100; file++) {
    // Half of the files were damaged by accident. The others were changed on purpose and have a valid checksum.
    const isForged = file % 2 === 1;
    const question = await phone.choose(isForged ? forged(random) : damaged(random), 2);
    if (question) {
      // Accidental damage may only get through where it left the career alone, for example in the
      // pictures.
      if (!isForged) expect(question.backup.career, `file ${file}`).toEqual(exported);
      question.onRestore();
      while (phone.session.isRestoring) await vi.advanceTimersByTimeAsync(50);
      restored += 1;
      expect(phone.notice()?.title, `file ${file}`).toBe('Backup Restored');
      const later = await openPhone(phone.store);
      // If the type of a picture was damaged, it must stay empty.
      for (const source of picturesOf(await later.load(2))) expect(source).toMatch(/^data:image\/(?!svg)/i);
      // The next file starts on a newly opened phone with slot 1 current again, over the same
      // store, so results of earlier restores stay in slot 2.
      phone = await openPhone(phone.store);
      phone.appState.currentSlot = 1;
    }
    expect(JSON.stringify(phone.store.stored('gameState_slot_1')), `file ${file}`).toBe(stored);
  }
  // Without this, the test would also pass if all files were refused and nothing was ever
  // restored.
  expect(restored).toBeGreaterThan(10);
  expect(await phone.load(1)).toMatchObject({
    ...shown,
    songs: shown.songs.map(({ coverArt }) => ({ coverArt })),
  });
  expect(Object.prototype).not.toHaveProperty('polluted');
});

/** Damages the text as storage, messengers and curious players do. */
function damaged(random: Dice): string {
  const at = random.whole(0, good.length - 1);
  switch (random.whole(0, 4)) {
    case 0:
      return good.slice(0, at);
    case 1:
      return good.slice(at);
    case 2:
      // Flips one of the lower seven bits, so an ASCII character stays ASCII: "1" is 49, and with
      // bit 0 flipped it becomes 48, "0".
      return (
        good.slice(0, at) +
        String.fromCharCode(good.charCodeAt(at) ^ (1 << random.whole(0, 6))) +
        good.slice(at + 1)
      );
    case 3:
      return good.slice(0, at) + good.slice(at + random.whole(1, 400));
    default: {
      const document = JSON.parse(good);
      change(document, random);
      return JSON.stringify(document);
    }
  }
}

function forged(random: Dice): string {
  const document = JSON.parse(good);
  for (let changes = random.whole(1, 6); changes > 0; changes--) change(document.state, random);
  for (const key of Object.keys(document.images)) {
    if (random.chance(0.5)) document.images[key] = random.pick([...HOSTILE, 7, null, { src: 'x' }]);
  }
  // JSON.parse makes "__proto__" an ordinary field and the spread copies it as one, so it is
  // written into the file. The seal below covers only the state, so changed pictures don't break
  // it.
  document.images = { ...document.images, ...JSON.parse('{"__proto__":{"polluted":1}}') };
  document.integrity = { career: backupIntegrityV2(document.state) };
  return JSON.stringify(document);
}

/** Replaces one value at any depth. */
function change(record: JsonRecord, random: Dice): void {
  const field = random.pick(Object.keys(record));
  const value = record[field];
  // Goes deeper with a chance of 0.7, otherwise the whole branch is replaced. Reaching a song's
  // title through the list takes two such steps, 0.7 × 0.7 = 0.49. Empty records are never
  // entered, because there would be no field to pick.
  if (typeof value === 'object' && value !== null && Object.keys(value).length > 0 && random.chance(0.7)) {
    change(value as JsonRecord, random);
  } else record[field] = random.pick([...HOSTILE, null, -1, 1e300, true, [], {}, [null], 'x'.repeat(5_000)]);
}

/** All long data URLs in a career. */
function picturesOf(value: unknown): string[] {
  if (typeof value === 'string') return value.length > 256 && value.startsWith('data:') ? [value] : [];
  return typeof value === 'object' && value !== null ? Object.values(value).flatMap(picturesOf) : [];
}
