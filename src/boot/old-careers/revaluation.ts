/*
 * Lowers the streams of released songs in `state` to the ceilings of the artist's level. Totals
 * shrink by logarithm, while weekly and debut figures that are too high are drawn anew below the
 * ceiling.
 */
import { uniform } from '../../core/chance';
import { count, figure } from '../../core/figures';
import { state } from '../../core/state';
import { getLevelCeilings } from '../../sim/model/level-ceilings';
import { splitPlatforms } from '../../sim/model/platform-split';
import { compress } from './compress';

/** Brings the whole catalogue down to what an artist of this level can reach. */
export function revalueCatalogue(): void {
  const weeklyCap = getLevelCeilings().streamPerSong;
  const lifetimeCap = Math.max(2_000_000, weeklyCap * 30);
  for (const song of state.songs) {
    if (song.status !== 'released') continue;
    // With a cap of 4,320,000, a total of 432,000,000 becomes 12,960,000.
    song.streams = compress(figure(song.streams), lifetimeCap);
    if (figure(song.weeklyStreams) > weeklyCap)
      song.weeklyStreams = Math.floor(weeklyCap * uniform(0.6, 0.9));
    song.platStreams = splitPlatforms(song.streams);
    // Debuts up to 20% above the weekly cap are left as they are.
    if (figure(song.debutStreams) > weeklyCap * 1.2)
      song.debutStreams = Math.floor(weeklyCap * uniform(0.6, 1));
  }
  for (const video of state.videos) video.views = count(video.views);
  console.info('Revaluation v2: existing catalog re-based to realistic model.');
}
