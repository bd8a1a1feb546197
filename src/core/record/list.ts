import type { JsonRecord } from '../../platform/store/json';
import type { ListPicture } from './list-pictures';

/**
 * What has to be known of each list of the career. Whoever repairs, stores, shortens or rewrites lists reads it here,
 * and the compiler names one that nobody described. A list inside a record is called by the way there: `'label.mates'`.
 */
export type Lists<Fields> = {
  readonly [Path in ListPath<Fields>]: [EntryAt<Fields, Path>] extends [object]
    ? Path extends keyof Fields
      ? Records<EntryAt<Fields, Path>>
      : Omit<Records<EntryAt<Fields, Path>>, 'pictures' | 'gallery' | 'stored'>
    : Values<EntryAt<Fields, Path>>;
};

/** What makes a stored record whole. */
type Wholeness<Entry> = {
  /**
   * What each record has at least. A stored one that lacks some of it, or holds something else there, receives it. Its
   * figures are finite and not below 0.
   */
  least: Partial<Entry>;
  /** Figures in it, at any depth, that may be below 0. */
  signed?: readonly string[];
  /** Proves what `least` can't say. */
  complete?: (record: JsonRecord, career: JsonRecord) => void;
} & (object extends InnerLists<Entry> ? { lists?: InnerLists<Entry> } : { lists: InnerLists<Entry> });

/**
 * The lists inside each record: what makes their records whole, or the kind of their values. Or `complete` proves them.
 * Ids of songs that are scrapped leave by themselves.
 */
export type InnerLists<Entry> = {
  readonly [Path in ListPath<Entry>]:
    | 'complete'
    | ([EntryAt<Entry, Path>] extends [object]
        ? Wholeness<EntryAt<Entry, Path>> & Pick<RecordRules<EntryAt<Entry, Path>>, 'texts'>
        : Exclude<KindOf<EntryAt<Entry, Path>>, 'handles'>);
};

/** A list of records. */
export type Records<Entry> = Wholeness<Entry> & RecordRules<Entry>;

interface RecordRules<Entry> extends Length {
  /** Two records with one id would be taken for each other: the later one gets another. */
  ownIds?: true;

  /** Which pictures a record may carry. Those in other fields are stored as well, under the way to them. */
  pictures?: readonly ListPicture[];
  /** It may carry several in `images`: the kind of their keys. */
  gallery?: string;

  /** Fields that are the name of an artist. */
  names?: readonly (keyof Entry)[];
  /** Texts that may speak of one. */
  texts?: readonly (keyof Entry)[];

  /** It is about a song and goes with it. A function tells where it names the song; null where it is about none. */
  aboutSong?: true | ((record: Entry) => object | null);
  /** A stored record whose song is unknown by id finds it by `songTitle`. */
  findsSongByTitle?: true;
  /** Ids that only lead to a song, each with what is told of it. They are emptied when it goes. */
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

/** Counts are never below 0; balances may be. */
export type ValueKind = 'texts' | 'handles' | 'ids' | 'songIds' | 'counts' | 'balances';

/** What is too long loses its oldest entries. */
interface Length {
  /** They stand at the beginning. */
  oldestFirst?: true;
  /** How many a career keeps: each week begins with no more. */
  most?: number;
  /** How many of them are stored. */
  stored?: number;
}

/** The names of all lists. Left out are those that nobody has typed yet, lists of lists, and those in which null may stand. */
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

/** The fields that a type names, without those that it only allows. */
type Known<Fields> = keyof {
  [Name in keyof Fields as string extends Name ? never : number extends Name ? never : Name]: never;
} &
  keyof Fields &
  string;

/** As many entries as may stay. */
export const newest = <Entry>(list: readonly Entry[], most: number, { oldestFirst }: Length): Entry[] =>
  oldestFirst ? list.slice(-most) : list.slice(0, most);

/** These lists, with nothing in them. Those inside a record begin with it. */
export const emptyLists = <Names extends object>(lists: Names): Empty<Names> =>
  Object.fromEntries(
    Object.keys(lists)
      .filter((path) => !path.includes('.'))
      .map((name) => [name, []]),
  ) as unknown as Empty<Names>;

/** The fields that are no lists, or are lists that nobody has typed. */
export type WithoutLists<Fields> = Omit<Fields, keyof Lists<Fields>>;

type Empty<Names> = { [Name in keyof Names as Name extends `${string}.${string}` ? never : Name]: never[] };
