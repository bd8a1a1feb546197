import type { JsonRecord } from '../platform/store/json';
import { isLongOver } from './award-year';
import { CHART_DATA, replaceChartWorld } from './chart-world';
import { copied, copyParts, isAsCopied, type Shared } from './plain-data';
import type { Career } from './record/career';
import type { ChartWorld } from './record/chart';
import type { Song } from './record/song';
import { replaceState, state } from './state';

/** A copy of the running career and its industry, as they were at one moment. */
export interface CareerCopy {
  readonly career: Career;
  readonly world: ChartWorld;
}

export function copyCareer(): CareerCopy {
  return { career: copiedCareer(state), world: copied(CHART_DATA) };
}

/**
 * Puts the career back to the copy. Timers and answers that were begun since then are dropped, as if another career had
 * been loaded.
 */
export function goBackTo({ career, world }: CareerCopy): void {
  replaceState(copiedCareer(career));
  replaceChartWorld(copied(world));
}

/** Fields of songs, albums and posts that get something new, but never change what they hold. */
const REPLACED = [
  'miaaHistory',
  'chartRun',
  'fanStars',
  'officialDebutPlatforms',
  'lastWeeklyPlatformStreams',
  'regionalWeekly',
  'chartSnapshot',
  'genres',
  'themes',
  'producerCredits',
  'writerCredits',
  'composerCredits',
  'mixerCredits',
  'recentWeeks',
  'performanceBadges',
  'collabs',
  'featureArtists',
  'playlists',
  'pulsePlaylists',
  'postReleaseCampaigns',
  'platformLabels',
] as const;

/** Parts of a song that change, though nothing that stands in them does. */
const FIGURES = ['platStreams', 'monthlyPlatStreams', 'regionalStreams'] as const;

/** The same for lists that gain and lose entries. */
const WRITTEN_ONCE = [
  ...FIGURES,
  'artistChartRun',
  'awardHistory',
  'myAwards',
  'archive',
  'fanReviews',
  'tourHistory',
  'yearWraps',
] as const;

const SHARED: Shared = new Map([
  ...REPLACED.map((field) => [field, 'whole'] as const),
  ...WRITTEN_ONCE.map((field) => [field, 'entries'] as const),
]);

/** For this many weeks, posts and reviews may still find readers. In most, nothing changes after eleven. */
const READ_FOR = 24;

/**
 * Printed charts, old posts and old reviews never change, so the copy shares them. They are half the size of a long
 * career.
 */
function copiedCareer(career: Career): Career {
  const { hot100, top200, artists } = career.chartHistory;
  const chartHistory = { hot100: [...hot100], top200: [...top200], artists: [...artists] };
  const songs = career.songs.map(copiedSong);
  const isOld = (week = career.week) => career.week - week > READ_FOR;
  const posts = career.posts.map((post) => (isOld(post?.week) ? post : copied(post, SHARED)));
  const reviews = career.reviews.map((review) => (isOld(review?.reviewedWeek) ? review : copied(review)));
  const awardSeason = copiedSeasons(career);
  const rest = copyParts(
    { ...career, chartHistory: null, songs: null, posts: null, reviews: null, awardSeason: null },
    SHARED,
  );
  return Object.assign(rest, { chartHistory, songs, posts, reviews, awardSeason });
}

/** The copy shares all seasons that are long over. */
function copiedSeasons({ awardSeason, date }: Career): Career['awardSeason'] {
  const seasons = { ...awardSeason };
  const year = date.getFullYear();
  for (const season in seasons) if (!isLongOver(season, year)) seasons[season] = copied(seasons[season]!);
  return seasons;
}

/** The fields of a song that hold more than one value. */
type Part = {
  [Field in keyof Song]-?: Extract<Song[Field], object> extends never ? never : Field;
}[keyof Song];

/** All other parts of a song. One that is missing here would not be copied, so the types ask for each. */
const CHANGING: Record<Exclude<Part, (typeof REPLACED | typeof FIGURES)[number]>, true> = {
  playlistPlacements: true,
  promotionCounts: true,
  promoSettings: true,
  listenerBoostUsed: true,
  labelCampaign: true,
  radioRotation: true,
  radioPitchHistory: true,
  sampleData: true,
  autoMusicSource: true,
  collabArtist: true,
  _forceHitMomentum: true,
};
const OTHERS = Object.keys(CHANGING);

/** Of songs at rest. In a very long career, most are, and needn't be copied again. */
const lastCopies = new WeakMap<Song, Song>();

/**
 * The same as `copied`. Songs are most of a long career, and a browser is several times as fast if it needn't look at each
 * of their hundred fields.
 */
function copiedSong(song: Song): Song {
  const last = lastCopies.get(song);
  if (last && isAsCopied(song, last)) return last;
  const copy: JsonRecord = { ...song };
  for (const field of FIGURES) {
    const held = copy[field];
    if (held) copy[field] = { ...held };
  }
  for (const field of OTHERS) if (copy[field]) copy[field] = copied(copy[field]);
  if (song.weeklyStreams === 0) lastCopies.set(song, copy as unknown as Song);
  return copy as unknown as Song;
}
