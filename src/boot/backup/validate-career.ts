/*
 * Decides whether a value can be accepted as a career, by checking some known fields and then
 * walking through everything nested in it. A seal lifts the limits on name length, list length,
 * figures and the number of values. The week's range, the date, the types of the known fields, the
 * depth and the field names are checked either way.
 */
import { readNumber } from '../../core/figures';
import { isRecord, type JsonRecord } from '../../platform/store/json';
import { isUnsafeName } from './canonical-form';

const LONGEST_NAME = 120;
const LAST_WEEK = 5_000_000;
const LONGEST_LIST = 100_000;
const MOST_VALUES = 500_000;
const DEEPEST = 80;

const LISTS = ['songs', 'projects', 'merch', 'videos', 'posts', 'emails', 'news', 'transactions'];
const FIGURES = ['cash', 'fans', 'energy', 'buzz', 'hype', 'listeners'];

/**
 * Whether a career from a file is one that play could have led to. A sealed one was written by the game itself and is
 * never too large: it is only kept from reaching outside its own record.
 */
export function validateLegacyBackup(career: unknown, { isSealed = false } = {}): career is JsonRecord {
  const most = (limit: number) => (isSealed ? Number.POSITIVE_INFINITY : limit);
  if (!isRecord(career)) return false;

  // An object, a list or null counts as no name, and a week that can't be read becomes 0. Both are
  // refused below.
  const name = typeof career.name === 'object' ? '' : String(career.name ?? '').trim();
  const week = readNumber(career.week) ?? 0;
  return (
    name !== '' &&
    name.length <= most(LONGEST_NAME) &&
    Number.isInteger(week) &&
    week >= 1 &&
    week <= LAST_WEEK &&
    (isAbsent(career.date) || isDate(career.date)) &&
    LISTS.every((field) => isAbsent(career[field]) || isList(career[field], most(LONGEST_LIST))) &&
    FIGURES.every(
      (field) => isAbsent(career[field]) || isFigure(career[field], most(Number.MAX_SAFE_INTEGER)),
    ) &&
    isWithinBounds(career, most(MOST_VALUES))
  );
}

const isAbsent = (value: unknown): boolean => value === undefined || value === null;
const isList = (value: unknown, longest: number): boolean => Array.isArray(value) && value.length <= longest;
/**
 * The type is checked first because `new Date(true)` is a valid date too.
 */
const isDate = (value: unknown): boolean =>
  (typeof value === 'string' || typeof value === 'number') && !Number.isNaN(new Date(value).getTime());

function isFigure(value: unknown, largest: number): boolean {
  const figure = readNumber(value);
  // Size counts, not sign: cash of -500 passes.
  return figure !== null && Math.abs(figure) <= largest;
}

function isWithinBounds(career: JsonRecord, mostValues: number): boolean {
  // Shared by the whole walk: `{ songs: [{ title: 'A' }] }` counts 4 values, the career included,
  // and reaches depth 3.
  let values = 0;
  const isSound = (value: unknown, depth: number): boolean => {
    values += 1;
    // The depth limit holds for sealed careers too, and bounds how far this recursion goes.
    if (values > mostValues || depth > DEEPEST) return false;
    if (Array.isArray(value)) return value.every((entry) => isSound(entry, depth + 1));
    if (!isRecord(value)) return true;
    return Object.keys(value).every((name) => !isUnsafeName(name) && isSound(value[name], depth + 1));
  };
  return isSound(career, 0);
}
