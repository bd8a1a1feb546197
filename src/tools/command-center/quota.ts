import { count, within } from '../../core/numbers';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import type { BulkQuota } from './record';

export const MOST_TRACKS = 20;
export const MOST_ALBUMS = 2;
const WEEKS = 4;

/** What has been used of the current four weeks. Changes nothing. What is deleted later still counts. */
export function bulkQuota(): BulkQuota {
  const period = Math.floor((Math.max(1, state.week) - 1) / WEEKS);
  const first = WEEKS * period + 1;
  const isOfNow = ({ mogulCreated, createdWeek = 0 }: { mogulCreated?: boolean; createdWeek?: number }) =>
    mogulCreated === true && createdWeek >= first && createdWeek < first + WEEKS;
  const known = state.mogulBulkQuota;
  const { tracksUsed, albumsUsed } =
    known?.period === period
      ? known
      : {
          tracksUsed: state.songs.filter(isOfNow).length,
          albumsUsed: state.projects.filter(isOfNow).length,
        };
  return {
    period,
    tracksUsed: within(0, count(tracksUsed), MOST_TRACKS),
    albumsUsed: within(0, count(albumsUsed), MOST_ALBUMS),
  };
}

export interface Room {
  tracks: number;
  albums: number;
  /** The week in which everything can be used again. */
  resets: number;
}

/** What can still be made now. */
export function roomLeft(): Room {
  const { period, tracksUsed, albumsUsed } = bulkQuota();
  return {
    tracks: MOST_TRACKS - tracksUsed,
    albums: MOST_ALBUMS - albumsUsed,
    resets: WEEKS * (period + 1) + 1,
  };
}

export function refuseBeyondQuota(tracks: number, albums: number): void {
  const room = roomLeft();
  if (tracks <= room.tracks && albums <= room.albums) return;
  throw new Refusal(
    'Four-week limit reached',
    'You can bulk-create up to 20 tracks and 2 albums every four game weeks.',
    'info',
  );
}

/** Call it before the new music is in the career, or it would count twice. */
export function useQuota(tracks: number, albums: number): void {
  const { period, tracksUsed, albumsUsed } = bulkQuota();
  state.mogulBulkQuota = { period, tracksUsed: tracksUsed + tracks, albumsUsed: albumsUsed + albums };
}
