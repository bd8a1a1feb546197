import { isRecord, type JsonRecord } from '../../platform/store/json';
import { storedDay } from '../game-date';
import type { Career } from './career';
import { careerLists, type RecordRules, recordLists } from './career-lists';
import { newest } from './list';

/** The number of chart weeks that a save keeps. */
export const CHART_WEEKS = 6;

/** Shortens the lists of a copy of the career to the length that is stored. The career itself keeps its full lists. */
export function shortenLists(copy: JsonRecord, chartWeeks = CHART_WEEKS): void {
  for (const { name, rules } of careerLists()) {
    const { stored } = rules;
    const list = copy[name];
    if (stored === undefined || !Array.isArray(list) || list.length <= stored) continue;
    const kept = newest(list, stored, rules);
    copy[name] = 'storesEach' in rules ? [...kept, ...newestOfEach(list.slice(stored), kept, rules)] : kept;
  }
  const charts = copy.chartHistory;
  if (isRecord(charts)) {
    const lastWeeks = (weeks: unknown) => (Array.isArray(weeks) ? weeks.slice(-chartWeeks) : []);
    copy.chartHistory = {
      hot100: lastWeeks(charts.hot100),
      top200: lastWeeks(charts.top200),
      artists: lastWeeks(charts.artists),
    };
  }
}

/** The newest of the `others` about each thing that the kept ones don't mention. */
function newestOfEach(
  others: readonly JsonRecord[],
  kept: readonly JsonRecord[],
  { storesEach }: RecordRules,
): JsonRecord[] {
  const about = (record: JsonRecord) => String(storesEach?.(record));
  const known = new Set(kept.map(about));
  return others.filter((record) => !known.has(about(record)) && known.add(about(record)));
}

const PICTURE = 2_000;
const SLIM_CHART_WEEKS = 260;

/** All names that fields with pictures have ever had. */
const PICTURE_FIELDS = [
  'coverArt',
  'cover',
  'image',
  'art',
  'thumbnail',
  'thumb',
  'designImg',
  'labelImage',
  'img',
  'media',
  'postImg',
  'poster',
];

/** A copy without large pictures. It is the fallback when `splitStateForSave` fails. */
export function buildSlimSave(career: Career): JsonRecord {
  const slim = withoutPictures({ ...career, date: storedDay(career.date) }, ['avatar', 'coverArt']);
  for (const { name, rules } of recordLists) {
    const entries = slim[name];
    if (!rules.pictures || !Array.isArray(entries)) continue;
    slim[name] = entries.map((entry) => entry && withoutPictures(entry, PICTURE_FIELDS));
  }
  shortenLists(slim, SLIM_CHART_WEEKS);
  return slim;
}

function withoutPictures(record: JsonRecord, fields: readonly string[]): JsonRecord {
  const copy = { ...record };
  for (const field of fields) {
    const value = copy[field];
    if (typeof value === 'string' && value.length > PICTURE && value.startsWith('data:')) copy[field] = null;
  }
  return copy;
}
