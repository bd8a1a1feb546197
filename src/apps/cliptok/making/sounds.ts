import { worksBy } from '../../../common/search';
import { firstSorted } from '../../../core/first-sorted';
import { isAhead, isReleased, isScheduled } from '../../../core/record/is-it-out';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';

const isOffered = (song: Song): boolean => isReleased(song) || (isAhead(song) && !isScheduled(song));

const latestFirst = (one: Song, other: Song): number =>
  releaseWeekOf(other) - releaseWeekOf(one) || Number(other.id) - Number(one.id);

/** The songs of the career that can be used in a clip, latest release first. */
export const clipAudioSongs = (): Song[] => state.songs.filter(isOffered).sort(latestFirst);

/** Only the first of them. */
export const latestAudioSongs = (count: number): Song[] =>
  firstSorted(state.songs.filter(isOffered), count, latestFirst);

/** The songs whose title or genre contains the query. */
export function soundsFor(query: string): Song[] {
  return clipAudioSongs().filter(worksBy(query));
}
