import { isRecord, type JsonRecord } from '../../platform/store/json';
import { now } from '../clock';
import { gameDateOf, readGameDay } from '../game-date';
import { nextId } from '../ids';
import { readNumber } from '../numbers';
import { blankCareer, type Career } from '../record/career';
import { type RecordList, recordLists, songNamedIn } from '../record/career-lists';
import { type Difficulty, NO_CAREER } from '../record/identity';
import { safeStringify } from '../slots/career-text';

/**
 * Repairs a career that already has all its fields, so that every rule can work with it. Adds a line to `issues` for
 * each repair.
 */
export function repair(career: JsonRecord, issues: string[]): void {
  completeBareWins(career);
  for (const list of recordLists) {
    if (dropOthers(career, list)) issues.push(`dropped-empty:${list.name}`);
  }
  for (const name of ['songs', 'projects']) dropChartWorld(career, name, issues);
  repairCharts(career.chartHistory as JsonRecord);
  repairWeek(career, issues);
  repairDate(career, issues);
  if (career.name === '') career.name = NO_CAREER;
  const defaults = blankCareer();
  repairValues(career, defaults, issues);
  if (!Object.hasOwn(DIFFICULTIES, String(career.difficulty))) {
    career.difficulty = defaults.difficulty;
    issues.push('fixed-value:difficulty');
  }
  repairValues(career.skills as JsonRecord, defaults.skills, issues);
  repairValues(career.label as JsonRecord, defaults.label, issues);
  dropMisplaced(career, issues);
}

const DIFFICULTIES: Record<Difficulty, true> = { easy: true, normal: true, hard: true, extreme: true };

const isText = (value: unknown): boolean => typeof value === 'string';

/** The oldest careers stored nothing but the id of the show for each award. */
function completeBareWins(career: JsonRecord): void {
  const wins = career.myAwards as unknown[];
  if (!wins.some(isText)) return;
  const year = (readGameDay(career.date, Number(career.week)) ?? new Date(now())).getFullYear();
  const completed = (id: unknown) => ({
    id,
    uniqueId: nextId(),
    year,
    category: 'Legacy Achievement',
    img: null,
  });
  career.myAwards = wins.map((win) => (isText(win) ? completed(win) : win));
}

/** Fields that may be empty, so that their default doesn't say what they hold. */
const MAY_BE_EMPTY: Readonly<Record<string, (value: unknown) => boolean>> = {
  avatar: isText,
  chirpBanner: isText,
  country: isText,
  job: (value) => isRecord(value) && isText(value.name) && Number.isFinite(value.wage),
  activeProduction: isRecord,
  ownedLabel: isRecord,
  merchMilestones: isRecord,
};

/** Empties those that hold something else. With a job that isn't one, for example, no week could be played. */
function dropMisplaced(career: JsonRecord, issues: string[]): void {
  for (const [field, isRight] of Object.entries(MAY_BE_EMPTY)) {
    const value = career[field];
    if (value === null || value === undefined || isRight(value)) continue;
    career[field] = null;
    issues.push(`fixed-value:${field}`);
  }
}

/**
 * Removes entries that are not records from a list of records, as they would crash any code that reads it. True if
 * there were any.
 */
export function dropOthers(holder: object, { found, write }: RecordList): boolean {
  const list = found(holder);
  // Some records don't have all of their lists.
  if (list === undefined || (Array.isArray(list) && list.every(isRecord))) return false;
  write(holder, Array.isArray(list) ? list.filter(isRecord) : []);
  return true;
}

/** Removes songs and albums of the chart world that got into the player's catalogue. */
function dropChartWorld(career: JsonRecord, name: string, issues: string[]): void {
  const list = career[name] as JsonRecord[];
  const own = list.filter((entry) => !idText(entry)?.startsWith('npc_'));
  if (own.length === list.length) return;
  career[name] = own;
  issues.push(`stripped-npc:${name}:${list.length - own.length}`);
}

/** The dashboard reads the latest charts. If one of them were damaged, it could never be shown again. */
function repairCharts(charts: JsonRecord): void {
  for (const name of ['hot100', 'top200', 'artists']) {
    charts[name] = (charts[name] as unknown[]).filter(Array.isArray).map((week) => week.filter(isRecord));
  }
}

function repairDate(career: JsonRecord, issues: string[]): void {
  const date = gameDateOf(career as unknown as Career);
  if (date === career.date) return;
  career.date = date;
  issues.push('fixed-date');
}

function repairWeek(career: JsonRecord, issues: string[]): void {
  if (typeof career.week === 'number' && career.week >= 1) return;
  const read = typeof career.week === 'string' ? Number.parseInt(career.week, 10) : 1;
  career.week = Math.max(1, read || 1);
  issues.push('fixed-week');
}

/**
 * Repairs numbers. An invalid one was stored as null, and one stored as text turns every sum into text. Either would do
 * more damage every week.
 */
function repairValues(record: JsonRecord, defaults: object, issues: string[]): void {
  for (const [field, fallback] of Object.entries(defaults)) {
    const isWrong =
      (typeof fallback === 'number' && !Number.isFinite(record[field])) ||
      (typeof fallback === 'string' && typeof record[field] !== 'string');
    if (!isWrong) continue;
    record[field] = (typeof fallback === 'number' ? readNumber(record[field]) : null) ?? fallback;
    issues.push(`fixed-value:${field}`);
  }
}

/** The id as text for comparing. Null if the record has none that can be used. */
function idText({ id }: JsonRecord): string | null {
  return typeof id === 'string' || Number.isFinite(id) ? String(id) : null;
}

/** Drops songs that are exact copies of an earlier one. */
export function dropCopiedSongs(songs: JsonRecord[], issues: string[]): JsonRecord[] {
  // Copies have the id of their original, so only songs with the same id have to be compared.
  const shared = sharedIds(songs);
  const texts = new Set<string>();
  return songs.filter((song) => {
    if (!shared.has(idText(song))) return true;
    const text = safeStringify(song);
    if (text === null) return true;
    if (texts.has(text)) {
      issues.push('dropped-identical-song');
      return false;
    }
    texts.add(text);
    return true;
  });
}

function sharedIds(records: JsonRecord[]): Set<string | null> {
  const seen = new Set<string | null>();
  const shared = new Set<string | null>();
  for (const record of records) {
    const id = idText(record);
    if (seen.has(id)) shared.add(id);
    seen.add(id);
  }
  return shared;
}

/** The first record with an id keeps it, so that references to it stay correct. Later ones get a new id. */
export function makeIdsUnique(records: JsonRecord[], name: string, issues: string[]): void {
  const everyId = new Set(records.map(idText));
  const seen = new Set<string>();
  for (const record of records) {
    const id = idText(record);
    if (id !== null && !seen.has(id)) {
      seen.add(id);
      continue;
    }
    do {
      record.id = nextId();
    } while (everyId.has(idText(record)));
    issues.push(`reid:${name}`);
  }
}

/**
 * If a record's song id leads nowhere, its song is found by title; if several have that title, the latest is taken.
 * Call this after all songs have ids of their own.
 */
export function relinkSongs(career: JsonRecord, issues: string[]): void {
  const songs = career.songs as JsonRecord[];
  const ids = new Set(songs.map(idText));
  const byTitle = new Map(songs.filter(({ title }) => title).map((song) => [song.title, song]));
  for (const { name, rules, read } of recordLists.filter(({ rules }) => rules.findsSongByTitle)) {
    for (const entry of read(career)) {
      const isKnown =
        entry.songId === undefined || entry.songId === null || ids.has(idText({ id: entry.songId }));
      const song = isKnown || !songNamedIn(entry, rules) ? undefined : byTitle.get(entry.songTitle);
      if (!song) continue;
      entry.songId = song.id;
      issues.push(`relinked:${name}`);
    }
  }
}
