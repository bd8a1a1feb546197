import { isRecord, type JsonRecord } from '../../platform/store/json';
import { businessLists } from './business';
import type { SharedFields } from './career';
import { catalogueLists } from './catalogue';
import { chartLists } from './chart';
import { chirpLists } from './chirp';
import { filler } from './fill';
import { lifeLists } from './life';
import { type Lists, type Records, restlessFields, type ValueKind } from './list';
import { pressLists } from './press';
import { socialLists } from './social';
import { soundifyLists } from './soundify';
import { stageLists } from './stage';
import { standingLists } from './standing';
import { weekLists } from './week';

const shared: Lists<SharedFields> = {
  ...standingLists,
  ...catalogueLists,
  ...chartLists,
  ...chirpLists,
  ...socialLists,
  ...soundifyLists,
  ...pressLists,
  ...stageLists,
  ...businessLists,
  ...lifeLists,
  ...weekLists,
};

/** A list of the career with its rules. The career may be the running one or a stored one. */
export interface CareerList<Rules, Entry> {
  /** The way to it: `songs`, or `label.mates` for a list inside a record. */
  name: string;
  rules: Rules;
  read(career: object): Entry[];
  write(career: object, entries: readonly unknown[]): void;
  /** What stands there now, which may be no list at all. Undefined if the record around it is missing. */
  found(career: object): unknown;
}

export type RecordRules = Records<JsonRecord>;
export type ValueRules = Pick<Records<JsonRecord>, 'most' | 'stored' | 'oldestFirst'> & {
  holds: ValueKind;
};
export interface RecordList extends CareerList<RecordRules, JsonRecord> {
  /** Adds whatever a stored record of this list lacks. */
  fill: (record: JsonRecord) => void;
  /** The lists inside each record: first those of records, then those of plain values. */
  inner: RecordList[];
  innerValues: ValueList[];
}
export type ValueList = CareerList<ValueRules, unknown>;

export const recordLists: RecordList[] = [];
/** Lists of texts, ids or numbers. */
export const valueLists: ValueList[] = [];
export const careerLists = (): (RecordList | ValueList)[] => [...recordLists, ...valueLists];

/** `keepInCareer` calls it for the lists of a feature. */
export function describeLists(lists: object): void {
  for (const [name, rules] of Object.entries<RecordRules | ValueRules>({ ...lists })) {
    if ('holds' in rules) valueLists.push({ name, rules, ...placeOf(name) });
    else {
      recordLists.push(recordList(name, rules));
      if (rules.restless) restlessFields.set(name, new Set(rules.restless));
    }
  }
}

function recordList(name: string, rules: RecordRules): RecordList {
  const inside = Object.entries<RecordRules | ValueKind | 'complete'>({ ...rules.lists });
  return {
    name,
    rules,
    ...placeOf(name),
    fill: filler(rules.least, rules.signed),
    inner: inside.flatMap(([field, inner]) => (typeof inner === 'string' ? [] : recordList(field, inner))),
    innerValues: inside.flatMap(([field, holds]) =>
      typeof holds === 'string' && holds !== 'complete'
        ? { name: field, rules: { holds }, ...placeOf(field) }
        : [],
    ),
  };
}

function placeOf(name: string): Omit<CareerList<never, never>, 'name' | 'rules'> {
  const way = name.split('.');
  const field = way.pop()!;
  const around = (career: object): JsonRecord | null => {
    let record: unknown = career;
    for (const step of way) record = isRecord(record) ? record[step] : null;
    return isRecord(record) ? record : null;
  };
  const found = (career: object) => around(career)?.[field];
  return {
    found,
    read(career) {
      const list = found(career);
      return Array.isArray(list) ? (list as never[]) : [];
    },
    write(career, entries) {
      const record = around(career);
      if (record) record[field] = entries;
    },
  };
}

/** The object that names the song which a record is about, or null if it is about none. */
export function songNamedIn(record: JsonRecord, { aboutSong }: RecordRules): object | null {
  return typeof aboutSong === 'function' ? aboutSong(record) : aboutSong ? record : null;
}

describeLists(shared);
