import type { JsonRecord } from '../platform/store/json';
import { CHART_DATA, replaceChartWorld } from './chart-world';
import { copied } from './plain-data';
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
const PRINTED = new Set([
  'miaaHistory',
  'officialDebutPlatforms',
  'chartSnapshot',
  'genres',
  'themes',
  'producerCredits',
  'writerCredits',
  'composerCredits',
  'mixerCredits',
  'recentWeeks',
  'performanceBadges',
]);

/** For this many weeks, posts may still find readers. In most, nothing changes after eleven. */
const READ_FOR = 24;

/** Printed charts and old posts never change, so the copy shares them. They are half the size of a long career. */
function copiedCareer(career: Career): Career {
  const { hot100, top200, artists } = career.chartHistory;
  const chartHistory = { hot100: [...hot100], top200: [...top200], artists: [...artists] };
  const songs = career.songs.map(copiedSong);
  const posts = career.posts.map((post) =>
    career.week - (post?.week ?? career.week) > READ_FOR ? post : copied(post, PRINTED),
  );
  const rest = copied({ ...career, chartHistory: null, songs: null, posts: null }, PRINTED);
  return { ...rest, chartHistory, songs, posts };
}

/**
 * The same as `copied`. Songs are most of a long career, and a browser is faster at copying records where it meets only
 * one kind.
 */
function copiedSong(song: Song): Song {
  const copy: JsonRecord = { ...song };
  for (const field in copy) {
    const held = copy[field];
    if (typeof held !== 'object' || held === null || PRINTED.has(field)) continue;
    copy[field] = copied(held);
  }
  return copy as unknown as Song;
}
