import { addNewest } from '../../../core/add-newest';
import { keepInCareer } from '../../../core/keep-in-career';
import { state } from '../../../core/state';

interface AttentionFields {
  /**
   * The weeks in which albums came out, newest first. Albums that were deleted since count, too. Long albums count as if
   * they had come out later.
   */
  albumWeeks: number[];
}

declare module '../../../core/record/career' {
  interface Career extends AttentionFields {}
}

keepInCareer<AttentionFields>({ albumWeeks: { holds: 'counts', most: 60 } });

/** For how many weeks people are busy with an album. */
const BUSY = 4;

/** How many new songs people get to know in a week. Longer albums keep them busy for longer. */
const HEARD_A_WEEK = 2;

/**
 * The share of people who have time for an album that comes out in so many weeks: all of them, or half after another one
 * in the last four weeks. Otherwise ten EPs in a week would bring ten times as much as one.
 */
export const attentionIn = (weeks: number): number =>
  1 / (1 + state.albumWeeks.filter((week) => state.week + weeks - week < BUSY).length);

/** The weeks until everybody has time for an album again, or 0. */
export const weeksBusy = (): number => Math.max(0, BUSY - (state.week - Math.max(...state.albumWeeks)));

export const countAlbum = (newSongs: number): void =>
  addNewest('albumWeeks', state.week + Math.max(0, Math.ceil(newSongs / HEARD_A_WEEK) - BUSY));
