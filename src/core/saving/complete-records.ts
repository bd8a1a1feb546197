/*
 * Brings a loaded career up to the present shape by changing it in place. Single records come
 * first, then the record lists are walked recursively, and the career's own value lists come last.
 * The descriptions in `recordLists` and `valueLists` supply the reading, filling and writing.
 */
import { isRecord, type JsonRecord } from '../../platform/store/json';
import { count, orZero } from '../numbers';
import { type RecordList, recordLists, type ValueList, valueLists } from '../record/career-lists';
import { asText, filler } from '../record/fill';
import { noTourMilestones } from '../record/past-tour';
import { completeTour } from '../record/tour';
import { dropOthers } from './repair';

/** Adds what stored records lack compared with new ones, and repairs their figures. */
export function completeRecords(career: JsonRecord): void {
  if (isRecord(career.myCommunity)) fillCommunity(career.myCommunity);
  else career.myCommunity = null;
  fillMilestones(career.tourMilestones as JsonRecord);
  if (isRecord(career.tour) && career.tour.active) completeTour(career.tour);
  for (const list of recordLists) completeList(career, list, career);
  for (const list of valueLists) proveValues(career, list);
}

const fillMilestones = filler(noTourMilestones());
const fillCommunity = filler({ name: '', img: '', members: 0, posts: [], restricted: false });

/**
 * Works from the inside out: a record's inner lists are finished before its own `fill` and
 * `rules.complete` run. `career` stays the outermost record at each depth, so that a rule can look
 * beyond its holder.
 */
function completeList(
  holder: JsonRecord,
  { rules, read, fill, inner, innerValues }: RecordList,
  career: JsonRecord,
): void {
  for (const record of read(holder)) {
    for (const list of inner) {
      dropOthers(record, list);
      completeList(record, list, career);
    }
    fill(record);
    rules.complete?.(record, career);
    for (const list of innerValues) proveValues(record, list);
  }
}

/**
 * `Number.isFinite` converts nothing, so NaN, Infinity and null fail while any string passes: as
 * ids, [7, NaN, 'a'] becomes [7, 'a'].
 */
const isId = (value: unknown) => typeof value === 'string' || Number.isFinite(value);
const asId = (value: unknown) => (isId(value) ? value : undefined);

/**
 * Reads the entries of a list by their kind. An unreadable figure becomes 0, so that the others keep their position;
 * anything else is dropped.
 */
const READ: Record<ValueList['rules']['holds'], (value: unknown) => unknown> = {
  texts: asText,
  handles: asText,
  ids: asId,
  songIds: asId,
  counts: count,
  balances: orZero,
};

function proveValues(holder: JsonRecord, { rules, found, read, write }: ValueList): void {
  // When nothing is found, the holder is left without a write.
  if (found(holder) === undefined) return;
  const values = read(holder).map((value) => READ[rules.holds](value));
  write(
    holder,
    values.filter((value) => value !== undefined),
  );
}
