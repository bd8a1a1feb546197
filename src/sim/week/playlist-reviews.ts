import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import type { PlaylistPlacement } from '../../core/record/song-promotion';
import { state } from '../../core/state';

/** How long after its release a song may stand on the lists of new music. */
const NEW_MUSIC: Partial<Record<string, number>> = { friday: 1, radar: 4 };
const REVIEW_WEEKS = 4;
const GRACE_WEEKS = 8;

/** Editors look at their lists every month and drop what nobody stays for. */
export function reviewPlaylists(): void {
  for (const song of state.songs) {
    if (song.playlists.length === 0) continue;
    song.playlists = [...new Set(song.playlists)].filter((id) => {
      const placement = placementOf(song, id);
      const isKept = song.status !== 'released' || staysOn(song, id, placement);
      if (!isKept) delete song.playlistPlacements[id];
      return isKept;
    });
  }
}

const heard = (song: Song): number => Math.max(1_000, song.weeklyStreams);

function placementOf(song: Song, id: string): PlaylistPlacement {
  song.playlistPlacements[id] ??= {
    addedWeek: song.playlistAddedWeek ?? song.releasedWeek ?? state.week,
    lastReviewedWeek: state.week,
    baselineWeekly: heard(song),
    pendingRelease: false,
    boostWeekly: 0,
    boostWeeksLeft: 0,
    boostWeeksTotal: 0,
  };
  return song.playlistPlacements[id];
}

function staysOn(song: Song, id: string, placement: PlaylistPlacement): boolean {
  const { week } = state;
  if (placement.pendingRelease) {
    const restart = { addedWeek: week, lastReviewedWeek: week, baselineWeekly: heard(song) };
    Object.assign(placement, { pendingRelease: false, ...restart });
  }
  const age = week - (releaseWeekOf(song) || week);
  if (age > (NEW_MUSIC[id] ?? Number.POSITIVE_INFINITY)) return false;
  if (week - placement.lastReviewedWeek < REVIEW_WEEKS) return true;
  placement.lastReviewedWeek = week;
  const isHeld = song.weeklyStreams >= Math.max(500, placement.baselineWeekly * 0.35);
  return isHeld || week - placement.addedWeek < GRACE_WEEKS;
}
