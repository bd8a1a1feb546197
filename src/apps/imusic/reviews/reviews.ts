/*
 * Composes the store's review texts from the figures of a song or album. Quality selects a band of
 * lines, and arithmetic on the song's id, joined by the release week for editorials, selects
 * within it, so a song keeps its reviews without anything being stored. Each chosen line then goes
 * through told, which fills in the artist's name from the shared state and the song's current
 * figures. Albums use no templates: their three sentences are built from the track count, the hits
 * and the average quality.
 */
import { counted } from '../../../common/counted';
import { type Words, worded } from '../../../common/worded';
import { formatCompact } from '../../../core/format';
import { bestPlaceOf } from '../../../core/record/chart-run';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import type { TrackRow } from '../../../music/catalog/tracks';
import { averageQuality, heard } from '../../../music/downloads/price';
import { iMusicGenreLabel, isStoreHit } from '../song-facts';
import { EDITORIALS } from './editorials.data';
import { LISTENERS, type Listener } from './listeners.data';

/** The review by iMusic's editors. A song always gets the same one until its quality changes; only the figures in it move. */
export function songEditorial(song: Song): string {
  // Bands run from high to low, so the first bound that is reached is the right one: 79 falls to
  // 60. The last bound has to stay 0, since the ! counts on a match.
  const [, lines] = EDITORIALS.find(([least]) => heard(song.quality) >= least)!;
  return told(lines[(Math.floor(song.id) + releaseWeekOf(song)) % lines.length]!, song);
}

/** Five reviews by listeners. One of them disagrees, and it is never the first or the last. */
export function listenerReviews(song: Song): (Omit<Listener, 'text'> & { text: string })[] {
  const seed = Math.floor(song.id);
  const [agree, disagree] = poolsFor(heard(song.quality));
  // No two of the ten places share a key, as 97 is prime and larger than 10. Song 0 gets 0, 17,
  // 34, 51, 68, 85, 5, 22, 39 and 56, so places 0, 6, 1 and 7 are taken.
  const key = (place: number) => (seed * 31 + place * 17) % 97;
  // map makes a new array, so sort and splice leave the shared pool in its order.
  const reviews: Listener[] = agree
    .map((review, place) => [key(place), review] as const)
    .sort(([one], [other]) => one - other)
    .slice(0, 4)
    .map(([, review]) => review);
  // The index is 1, 2 or 3 among four reviews. Song 2 puts entry (2 * 7 + 3) % 10 = 7 at index 3,
  // just before the last.
  reviews.splice((seed % 3) + 1, 0, disagree[(seed * 7 + 3) % disagree.length]!);
  return reviews.map((review) => ({ ...review, text: told(review.text, song) }));
}

function poolsFor(quality: number): readonly [agree: readonly Listener[], disagree: readonly Listener[]] {
  const { excellent, good, average, poor } = LISTENERS;
  if (quality >= 80) return [excellent, good];
  if (quality >= 60) return [good, average];
  return quality >= 40 ? [average, poor] : [poor, average];
}

const told = (line: string, song: Song): string => worded(line, wordsFor(song));

const wordsFor = (song: Song): Words => ({
  title: song.title,
  artist: state.name,
  genre: iMusicGenreLabel(song),
  standing: standingOf(song),
  streams: formatCompact(song.streams),
});

/**
 * Any peak is named, even 94, not just a place in the top ten.
 */
function standingOf(song: Song): string {
  const peak = bestPlaceOf(song);
  return peak ? `peaking at #${peak}` : 'making noise across platforms';
}

/** The editors on an album. They name its hits, as long as there are any. */
export function albumEditorial(
  { title, genre }: Project,
  songs: readonly Pick<TrackRow, 'title' | 'quality' | 'song'>[],
): string {
  // A row without a song can't be a hit, but still counts towards the number of tracks and the
  // average.
  const hits = songs.filter(({ song }) => song && isStoreHit(song)).map((track) => `"${track.title}"`);
  const kind = iMusicGenreLabel({ genre });
  return [
    `${state.name} delivers ${counted(songs.length, 'track')} of ${kind} music on "${title}".`,
    hitLine(hits),
    qualityLine(Math.round(averageQuality(songs)), songs.length, kind),
  ].join(' ');
}

function hitLine([first, second]: readonly string[]): string {
  if (!first) return 'No obvious chart-breakers, but the album rewards patient listening.';
  return `Standouts include ${second ? `${first} and ${second}` : first}, which anchor the project.`;
}

/**
 * Gets the rounded average, so 79.5 already counts as 80.
 */
function qualityLine(quality: number, tracks: number, genre: string): string {
  if (quality >= 80)
    return `Production quality is consistently excellent${tracks > 1 ? ` across all ${tracks} tracks` : ''}.`;
  if (quality >= 60) return `Solid ${genre} craft with enough variety to hold attention.`;
  return 'Some rough edges, but the ambition is clear throughout.';
}
