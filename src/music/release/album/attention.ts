import { addNewest } from '../../../core/add-newest';
import { keepInCareer } from '../../../core/keep-in-career';
import { state } from '../../../core/state';
import type { ReleaseTrack } from './release-tracks';

interface AttentionFields {
  /**
   * The weeks in which albums with new songs came out, newest first. Albums that were deleted since count, too. Long
   * albums count as if they had come out later.
   */
  albumWeeks: number[];
  /** The same for albums on which people knew every song. */
  knownAlbumWeeks: number[];
}

declare module '../../../core/record/career' {
  interface Career extends AttentionFields {}
}

keepInCareer<AttentionFields>({
  albumWeeks: { holds: 'counts', most: 60 },
  knownAlbumWeeks: { holds: 'counts', most: 60 },
});

/** For how many weeks people are busy with an album. */
const BUSY = 4;

/** How many new songs people get to know in a week. Longer albums keep them busy for longer. */
const HEARD_A_WEEK = 2;

/** How many songs people don't know yet, not even from another version. */
const countNew = (tracks: readonly ReleaseTrack[]): number =>
  tracks.filter(({ isNew, song }) => isNew && song?.knownFor === undefined).length;

/**
 * The weeks of all albums that take listeners from this one. Known songs take none from new ones. But they share their
 * listeners with other known songs, or one collection after another would pay.
 */
const rivalWeeks = (tracks: readonly ReleaseTrack[]): number[] =>
  countNew(tracks) === 0 ? [...state.albumWeeks, ...state.knownAlbumWeeks] : state.albumWeeks;

/**
 * The share of people who have time for an album that comes out today: all of them, or half after another one in the
 * last four weeks. Otherwise ten EPs in a week would bring ten times as much as one.
 */
export const attentionFor = (tracks: readonly ReleaseTrack[]): number =>
  1 / (1 + rivalWeeks(tracks).filter((week) => state.week - week < BUSY).length);

/** Remembers the week from which people are busy with the album for four weeks. */
export function countAlbum(tracks: readonly ReleaseTrack[]): void {
  const isNew = countNew(tracks) > 0;
  const longer = Math.max(0, Math.ceil(countNew(tracks) / HEARD_A_WEEK) - BUSY);
  addNewest(isNew ? 'albumWeeks' : 'knownAlbumWeeks', state.week + longer);
}
