import { count, figure } from '../../core/figures';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { SONG_TIER_THRESHOLDS } from './performance-tiers.data';
import { computeSongPerformance, type SongPerformance } from './song-performance';

/** Writes how the song is doing into the song, where lists and other apps read it. */
export function updateSongPerformance(song: Song): SongPerformance {
  const performance = computeSongPerformance(song);
  if (performance.key === 'unreleased') return performance;
  song.performanceTag = performance.key;
  song.performanceProvisional = performance.provisional;
  song.performanceBadges = performance.secondary;
  if (!performance.provisional && !figure(song.firstFourWeekStreams)) {
    song.firstFourWeekStreams = count(song.streams);
  }
  return performance;
}

/** The song's `releaseEvent`. Nobody judges a song before its fourth week. */
export function computeSongTier(song: Song | undefined): NonNullable<Song['releaseEvent']> {
  if (!song || state.week - figure(song.releasedWeek) < 4) return 'normal';
  const streams = figure(song.streams);
  if (streams >= SONG_TIER_THRESHOLDS.MEGA) return 'mega_hit';
  if (streams >= SONG_TIER_THRESHOLDS.HIT) return 'hit';
  return streams < SONG_TIER_THRESHOLDS.FLOP ? 'flop' : 'normal';
}

/** Brings the marks of released songs up to the present rules. A song that waits for its debut keeps how it went over. */
export function retagAllSongs(): void {
  try {
    for (const song of state.songs) {
      if (song.status !== 'released' || song.pendingDebut) continue;
      song.releaseEvent = computeSongTier(song);
      updateSongPerformance(song);
    }
  } catch (error) {
    console.warn('retagAllSongs skipped:', error);
  }
}
