import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { shownSongs } from '../artist/releases';
import { playsOf, sumOf, weeklyPlaysOf } from '../for-artists/plays';

/** What the player's songs bring on Soundify. Those that the player took off it don't count. */
export function soundifyStats() {
  const songs = shownSongs();
  return {
    listeners: state.listeners || 0,
    streams: sumOf(songs, playsOf),
    monthlyStreams: 4 * sumOf(songs, weeklyPlaysOf),
    revenue: state.financialHistory.at(-1) ?? Math.floor(sumOf(songs, ({ earnings }) => earnings || 0) * 0.1),
    subscribers: state.fans,
    newSubscribers: Math.floor(state.fans * 0.05),
  };
}

/** The genre of most released songs; of several, the one that came first. */
export function getPlayerDominantGenre(): string {
  const counts = new Map<string, number>();
  for (const { genre } of state.songs.filter(isReleased))
    if (genre) counts.set(genre, (counts.get(genre) ?? 0) + 1);
  const most = Math.max(...counts.values());
  return [...counts].find(([, count]) => count === most)?.[0] ?? (state.genre || '—');
}
