import { nextId } from '../../core/ids';
import { keepInCareer } from '../../core/keep-in-career';
import { copied } from '../../core/plain-data';
import { filler } from '../../core/record/fill';
import type { MailData } from '../../core/record/mail';
import type { AwardWin } from '../../core/record/stage';
import { state } from '../../core/state';
import { isRecord, type JsonRecord } from '../../platform/store/json';

/**
 * A song, album or video as it was when the year ended, so that the story stays the same whatever happens to the
 * original. Only what the story shows is kept: full copies would soon take more space than the songs themselves.
 */
export interface KeptWork {
  id: number;
  title: string;
  /** Some works of older careers have this instead of a title. */
  name?: string;
  /** Videos have their picture in one of the other two. */
  coverArt?: string | null;
  thumbnail?: string | null;
  cover?: string | null;
}

export interface KeptSong extends KeptWork {
  streams: number;
  /** The best rank ever. */
  peakRank?: number;
  collabs: { name: string; price: number }[];
}

export interface KeptAlbum extends KeptWork {
  /** "EP", "Studio Album" and so on. */
  type: string;
  streams: number;
  peakRank?: number;
}

interface KeptVideo extends KeptWork {
  views: number;
}

/** The rest of it is in the tour history. */
interface KeptTour {
  name: string;
  year: number;
  cities: number;
  earnings: number;
  cancelled?: boolean;
}

/** The rest of it is on the shelf of awards. */
type KeptAward = Pick<AwardWin, 'id' | 'year' | 'category' | 'title'>;

export interface WrapCertificate {
  title: string;
  cover: string | null;
  level: 'Diamond' | 'Platinum' | 'Gold';
  emoji: string;
  streams: number;
}

/** Where the music was played: streams since the beginning of the career. */
export interface ServiceTotals {
  soundifyStreams: number;
  tunixStreams: number;
  ytStreams: number;
  scStreams: number;
  tidalStreams: number;
  pulseStreams: number;
}

/** The most streamed song on each service. */
interface ServiceLeaders {
  topSoundifySong: KeptWork | null;
  topTunixSong: KeptWork | null;
  topYTSong: KeptWork | null;
  topPulseSong: KeptWork | null;
  topTidalSong: KeptWork | null;
}

/** What came out, won and played in the year itself. Each list has its best entry first, and five at most. */
interface TheYear {
  topSongs: KeptSong[];
  topAlbums: KeptAlbum[];
  /** EPs and mixtapes, and how many there were. */
  topEps: KeptAlbum[];
  totalEps: number;
  topVideos: KeptVideo[];
  topChartedSongs: KeptSong[];
  topChartedAlbums: KeptAlbum[];
  awards: KeptAward[];
  tours: KeptTour[];
  certs: WrapCertificate[];
  /** The titles of the films and series in which the artist acted, newest first. */
  films: string[];
  totalSongsReleased: number;
  tourRevenue: number;
  totalVideoViews: number;
  certCount: number;
  diamondCerts: number;
  platCerts: number;
  goldCerts: number;
}

/** The whole career up to the end of the year. */
interface TheCareer {
  totalStreams: number;
  /** Monthly listeners on Soundify. */
  listeners: number;
  /** Dollars earned by the songs. */
  money: number;
  hitCount: number;
  flopCount: number;
  avgQuality: number;
  /** The best rank on the Hot 100. Null if no song has charted. */
  peakChart: number | null;
  netWorth: number;
  fans: number;
  buzz: number;
  /** The same as `buzz`. */
  peakBuzz: number;
  week: number;
  weeksActive: number;
  allTimeSongs: number;
  /** Albums, EPs and all other projects. */
  totalAlbums: number;
  avgStreamPerSong: number;
  /** Songs that were in the top 10. */
  chartsHit: number;
  label: { name?: unknown; [field: string]: unknown } | string;
}

/** A year in music as the player was told it. It is written once and never changes. */
export interface WrapSnapshot extends TheYear, TheCareer, ServiceTotals, ServiceLeaders {
  /** The year itself. If the player has a year told again, that Wrap gets a number of its own. */
  id: number;
  year: number;
  /** The lists are about music that came out in `year`. Stories from older careers don't have this. */
  releaseScope?: 'calendar-year';
  artistName: string;
  /** The artist's picture. */
  pfp: string;
  genre: string;
  country: string;
  vibe: string;
  /** What kind of year it was, such as "🔥 Certified Star". */
  yearTitle: string;
  yearTitleColor: string;
  yearTitleBg: string;
}

interface WrapFields {
  /** The oldest year first. */
  yearWraps: WrapSnapshot[];
}

declare module '../../core/record/career' {
  interface Career extends WrapFields {}
}

/** What the story shows of its records. Everything else can be read in the career itself. */
const KEPT = {
  song: ['id', 'title', 'name', 'coverArt', 'streams', 'peakRank', 'collabs'],
  album: ['id', 'title', 'name', 'coverArt', 'type', 'streams', 'peakRank'],
  video: ['id', 'title', 'name', 'coverArt', 'thumbnail', 'cover', 'views'],
  leader: ['id', 'title'],
  award: ['id', 'year', 'category', 'title'],
  tour: ['name', 'year', 'cities', 'earnings', 'cancelled'],
} as const;

const keepOnly = (fields: readonly string[]) => (record: JsonRecord) => {
  for (const field in record) if (!fields.includes(field)) delete record[field];
};

/** The copy of a record that stays in the story. */
export function kept<Whole extends object>(what: keyof typeof KEPT, whole: Whole): Whole {
  const shown = Object.entries(whole).filter(([field]) => (KEPT[what] as readonly string[]).includes(field));
  return copied(Object.fromEntries(shown)) as Whole;
}

const work = { id: 0, title: '' };
const song = {
  least: { ...work, streams: 0, collabs: [] },
  lists: { collabs: { least: { name: '', price: 0 } } },
  complete: keepOnly(KEPT.song),
};
const album = { least: { ...work, type: '', streams: 0 }, complete: keepOnly(KEPT.album) };

/** What the cards read. Whatever a stored story lacks is shown as nothing. */
const LEAST = {
  year: 0,
  artistName: '',
  pfp: '',
  genre: 'Music',
  yearTitle: '',
  totalStreams: 0,
  soundifyStreams: 0,
  tunixStreams: 0,
  ytStreams: 0,
  scStreams: 0,
  tidalStreams: 0,
  pulseStreams: 0,
  listeners: 0,
  fans: 0,
  buzz: 0,
  hitCount: 0,
  totalSongsReleased: 0,
  totalAlbums: 0,
  totalEps: 0,
  peakChart: null,
  topSongs: [],
  topAlbums: [],
  topEps: [],
  topVideos: [],
  topChartedSongs: [],
  topChartedAlbums: [],
  awards: [],
  tours: [],
  certs: [],
  films: [],
};

/**
 * Stories from older careers hold full copies of everything. What nobody is shown leaves them when they are loaded. Each
 * was the only one of its year.
 */
function completeWrap(wrap: JsonRecord): void {
  wrap.id ||= wrap.year;
  for (const name of ['topSoundifySong', 'topTunixSong', 'topYTSong', 'topPulseSong', 'topTidalSong']) {
    const leader = wrap[name];
    if (isRecord(leader)) keepOnly(KEPT.leader)(leader);
  }
}

keepInCareer<WrapFields>({
  yearWraps: {
    oldestFirst: true,
    least: LEAST,
    complete: completeWrap,
    signed: ['netWorth', 'earnings', 'tourRevenue'],
    lists: {
      topSongs: song,
      topAlbums: album,
      topEps: album,
      topVideos: { least: { ...work, views: 0 }, complete: keepOnly(KEPT.video) },
      topChartedSongs: song,
      topChartedAlbums: album,
      awards: { least: { id: '', year: 0, category: '', title: '' }, complete: keepOnly(KEPT.award) },
      tours: { least: { name: '', year: 0, cities: 0, earnings: 0 }, complete: keepOnly(KEPT.tour) },
      certs: { least: { title: '', cover: null, level: 'Gold', emoji: '', streams: 0 } },
      films: 'texts',
    },
  },
});

/** As many as there are mails that can lead to them. */
const MOST_TOLD_AGAIN = 25;

export const wrapWith = (id: unknown): WrapSnapshot | undefined =>
  state.yearWraps.find((wrap) => wrap.id === Number(id));

/** Adds the story of a year, also if the year has been told before. Returns its id. */
export function keepWrap(wrap: WrapSnapshot): number {
  const id = wrapWith(wrap.year) ? nextId() : wrap.year;
  const [first, again] = [state.yearWraps.filter(isFirst), state.yearWraps.filter((each) => !isFirst(each))];
  state.yearWraps = [...first, ...again.slice(1 - MOST_TOLD_AGAIN), { ...wrap, id }].sort(
    (one, other) => one.year - other.year,
  );
  return id;
}

const isFirst = ({ id, year }: WrapSnapshot): boolean => id === year;

/** The id of the story that came with a mail. */
export function wrapInMail({ wrapId, ...told }: Partial<MailData['wrapped']>): unknown {
  if (!told.artistName) return wrapId ?? told.year;
  // In older careers the story is in its mail, where it would be lost. It moves to the others.
  const moved = state.yearWraps.find(({ year, week }) => year === Number(told.year) && week === told.week);
  if (moved) return moved.id;
  const wrap = copied(told);
  filler(LEAST)(wrap);
  return keepWrap(wrap as unknown as WrapSnapshot);
}
