import type { JsonRecord } from '../../platform/store/json';
import type { ListPicture } from './list-pictures';

/**
 * The rules of each list of the career. Loading, saving and shortening all go by them, and the compiler names
 * a list that has none. A list inside a record is named by the way to it: `'label.mates'`.
 */
export type Lists<Fields> = {
  readonly [Path in ListPath<Fields>]: [EntryAt<Fields, Path>] extends [object]
    ? Path extends keyof Fields
      ? Records<EntryAt<Fields, Path>>
      : Omit<Records<EntryAt<Fields, Path>>, 'pictures' | 'gallery' | 'stored'>
    : Values<EntryAt<Fields, Path>>;
};

/** What a stored record must have. */
type Wholeness<Entry> = {
  /**
   * The fields that every record has, with their defaults. A stored record that lacks one, or has something else there,
   * gets the default. Its figures are finite and not below 0.
   */
  least: Partial<Entry>;
  /** Names of figures that may be below 0, at any depth of the record. */
  signed?: readonly string[];
  /** Repairs whatever `least` can't describe. */
  complete?: (record: JsonRecord, career: JsonRecord) => void;
} & (object extends InnerLists<Entry> ? { lists?: InnerLists<Entry> } : { lists: InnerLists<Entry> });

/**
 * The lists inside each record: the rules of their records, or the kind of their values. `'complete'` means that the
 * function of that name repairs them. Ids of scrapped songs are removed from them automatically.
 */
export type InnerLists<Entry> = {
  readonly [Path in ListPath<Entry>]:
    | 'complete'
    | ([EntryAt<Entry, Path>] extends [object]
        ? Wholeness<EntryAt<Entry, Path>>
        : Exclude<KindOf<EntryAt<Entry, Path>>, 'handles'>);
};

/** The rules of a list whose entries are records. */
export type Records<Entry> = Wholeness<Entry> & RecordRules<Entry>;

interface RecordRules<Entry> extends Length {
  /**
   * Fields that most weeks change in most of the records. A save writes these every time, and the others only when they
   * have changed.
   */
  restless?: readonly (keyof Entry)[];
  /** What a record is about. However few are stored, the newest about each thing is among them. */
  storesEach?: (record: Entry) => unknown;
  /** No two records may share an id. If they do, the later one gets a new id. */
  ownIds?: true;

  /**
   * The pictures that a record may carry, each with a key of its own. Those in other fields are stored, too, with the way
   * to them as key.
   */
  pictures?: readonly ListPicture[];
  /** Records may carry several pictures in `images`. This is the first part of their keys. */
  gallery?: string;

  /**
   * The record is about a song, and is removed with it. A function returns the object that names the song, or null if
   * there is none.
   */
  aboutSong?: true | ((record: Entry) => object | null);
  /** If a stored record's song id is unknown, its song is looked for by `songTitle`. */
  findsSongByTitle?: true;
  /**
   * Fields with the id of a song that the record can do without, each with the fields that describe that song. All of
   * them are emptied when the song is scrapped.
   */
  leadsToSongs?: { readonly [Field in keyof Entry]?: readonly (keyof Entry)[] };
}

/** A list of texts, ids or figures. */
export interface Values<Value> extends Length {
  holds: KindOf<Value>;
}

type KindOf<Value> = [Value] extends [string]
  ? 'texts' | 'handles'
  : [Value] extends [number]
    ? Exclude<ValueKind, 'texts' | 'handles'>
    : 'ids' | 'songIds';

/** `counts` are never below 0, `balances` may be. */
export type ValueKind = 'texts' | 'handles' | 'ids' | 'songIds' | 'counts' | 'balances';

/** How long a list may get. The oldest entries are dropped first. */
interface Length {
  /** The oldest entries stand at the beginning. */
  oldestFirst?: true;
  /** How many entries a career keeps. Longer lists are cut at the start of each week. */
  most?: number;
  /** How many entries are stored. */
  stored?: number;
}

/**
 * The names of all lists that can have rules. Lists without a type, lists of lists, and lists that may contain null are
 * left out.
 */
type ListPath<Fields> = {
  [Name in Known<Fields>]: IsList<Fields[Name]> extends true
    ? Name
    : NonNullable<Fields[Name]> extends infer Holder
      ? Holder extends object
        ? Holder extends readonly unknown[] | Date
          ? never
          : `${Name}.${ListPath<Holder>}`
        : never
      : never;
}[Known<Fields>];

export type EntryAt<Fields, Path> = Path extends keyof Fields
  ? EntryOf<Fields[Path]>
  : Path extends `${infer Holder extends keyof Fields & string}.${infer Further}`
    ? EntryAt<NonNullable<Fields[Holder]>, Further>
    : never;

type EntryOf<List> = NonNullable<List> extends readonly (infer Each)[] ? Each : never;

type IsList<Value> = [NonNullable<Value>] extends [readonly (infer Each)[]]
  ? unknown extends Each
    ? false
    : null extends Each
      ? false
      : [Each] extends [readonly unknown[]]
        ? false
        : true
  : false;

/** The fields that a type names one by one, without index signatures. */
type Known<Fields> = keyof {
  [Name in keyof Fields as string extends Name ? never : number extends Name ? never : Name]: never;
} &
  keyof Fields &
  string;

/**
 * The `restless` fields by the name of their list. They are noted down here because saving is loaded with the launcher,
 * and the descriptions of the lists aren't.
 */
export const restlessFields = new Map<string, ReadonlySet<string>>();

/** The newest `most` entries of a list. */
export const newest = <Entry>(list: readonly Entry[], most: number, { oldestFirst }: Length): Entry[] =>
  oldestFirst ? list.slice(-most) : list.slice(0, most);

/** All top-level lists, empty. Lists inside a record begin with that record. */
export const emptyLists = <Names extends object>(lists: Names): Empty<Names> =>
  Object.fromEntries(
    Object.keys(lists)
      .filter((path) => !path.includes('.'))
      .map((name) => [name, []]),
  ) as unknown as Empty<Names>;

/** All fields that are not described as lists. */
export type WithoutLists<Fields> = Omit<Fields, keyof Lists<Fields>>;

type Empty<Names> = { [Name in keyof Names as Name extends `${string}.${string}` ? never : Name]: never[] };
