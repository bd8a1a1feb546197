import { type Words, worded } from '../../../common/worded';
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import type { TrackRow } from '../../../music/catalog/tracks';
import { averageQuality, heard } from '../../../music/downloads/price';
import { storeCredit } from '../../../music/downloads/store-chart';
import { isHit } from '../../../sim/model/hits';
import { iMusicGenreLabel } from '../song-facts';
import { EDITORIALS, type Line } from './editorials.data';
import { LISTENERS, type Listener } from './listeners.data';

/** How long a song counts as new, in weeks. */
const NEW = 4;
const LAST_OF_CHART = 100;
/** With fewer streams a week, a song makes no noise. */
const HEARD = 10_000;

export const isNew = (song: Song): boolean => state.week - releaseWeekOf(song) <= NEW;

/** The review by iMusic's editors. A song always gets the same one until its quality changes. */
export function songEditorial(song: Song): string {
  const [, lines] = EDITORIALS.find(([least]) => heard(song.quality) >= least)!;
  return told(lines[(Math.floor(song.id) + releaseWeekOf(song)) % lines.length]!, song);
}

/** Five reviews by listeners. One of them disagrees, and it is never the first or the last. */
export function listenerReviews(song: Song): (Omit<Listener, 'text'> & { text: string })[] {
  const seed = Math.floor(song.id);
  const [agree, disagree] = poolsFor(heard(song.quality));
  const key = (place: number) => (seed * 31 + place * 17) % 97;
  const reviews: Listener[] = agree
    .map((review, place) => [key(place), review] as const)
    .sort(([one], [other]) => one - other)
    .slice(0, 4)
    .map(([, review]) => review);
  reviews.splice((seed % 3) + 1, 0, disagree[(seed * 7 + 3) % disagree.length]!);
  return reviews.map((review) => ({ ...review, text: told(review.text, song) }));
}

function poolsFor(quality: number): readonly [agree: readonly Listener[], disagree: readonly Listener[]] {
  const { excellent, good, average, poor } = LISTENERS;
  if (quality >= 80) return [excellent, good];
  if (quality >= 60) return [good, average];
  return quality >= 40 ? [average, poor] : [poor, average];
}

function told(line: Line, song: Song): string {
  return worded(textFor(line, song), wordsFor(song));
}

function textFor(line: Line, song: Song): string {
  if (typeof line === 'string') return line;
  if ('young' in line) return isNew(song) ? line.young : line.old;
  return song.weeklyStreams > song.prevWeeklyStreams ? line.growing : line.settled;
}

const wordsFor = (song: Song): Words => ({
  title: song.title,
  artist: storeCredit(song),
  genre: iMusicGenreLabel(song),
  standing: standingOf(song),
  streams: formatCompact(song.streams),
});

function standingOf({ peakRank, weeklyStreams }: Song): string {
  const peak = count(peakRank);
  if (peak > 0 && peak <= LAST_OF_CHART) return `peaking at #${peak}`;
  return weeklyStreams >= HEARD ? 'making noise across platforms' : 'still waiting to be found';
}

/** The editors on an album. They name its hits, as long as there are any. */
export function albumEditorial(
  { title, genre }: Project,
  songs: readonly Pick<TrackRow, 'title' | 'quality' | 'song'>[],
): string {
  const hits = songs.filter(({ song }) => song && isHit(song)).map((track) => `"${track.title}"`);
  const kind = iMusicGenreLabel({ genre });
  const tracks = songs.length === 1 ? '1 track' : `${songs.length} tracks`;
  return [
    `${state.name} delivers ${tracks} of ${kind} music on "${title}".`,
    hitLine(hits),
    qualityLine(Math.round(averageQuality(songs)), songs.length, kind),
  ].join(' ');
}

function hitLine([first, second]: readonly string[]): string {
  if (!first) return 'No obvious chart-breakers, but the album rewards patient listening.';
  return second
    ? `Standouts include ${first} and ${second}, which anchor the project.`
    : `Standouts include ${first}, which anchors the project.`;
}

function qualityLine(quality: number, tracks: number, genre: string): string {
  if (quality >= 80) {
    const everywhere = tracks === 1 ? '' : ` across all ${tracks} tracks`;
    return `Production quality is consistently excellent${everywhere}.`;
  }
  if (quality >= 60) return `Solid ${genre} craft with enough variety to hold attention.`;
  return 'Some rough edges, but the ambition is clear throughout.';
}
