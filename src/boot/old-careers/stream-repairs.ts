import { uniform } from '../../core/chance';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import type { PlatformStreams } from '../../core/record/streams';
import { state } from '../../core/state';
import { getLevelCeilings } from '../../sim/model/level-ceilings';
import { splitPlatforms } from '../../sim/model/platform-split';

/** Lowers the streams of all songs to what is possible at the artist's level. Forced hits are meant to lie above it. */
export function revalueCatalogue(): void {
  const weeklyCap = getLevelCeilings().streamPerSong;
  const lifetimeCap = Math.max(2_000_000, weeklyCap * 30);
  for (const song of state.songs) {
    if (!isReleased(song) || song._forceHitMomentum) continue;
    song.streams = compress(song.streams, lifetimeCap);
    if (song.weeklyStreams > weeklyCap) song.weeklyStreams = Math.floor(weeklyCap * uniform(0.6, 0.9));
    song.platStreams = splitPlatforms(song.streams);
    if (song.debutStreams > weeklyCap * 1.2) song.debutStreams = Math.floor(weeklyCap * uniform(0.6, 1));
  }
  console.info('Revaluation v2: existing catalog re-based to realistic model.');
}

const MOST_STREAMS = 10_000_000;

/** Limits the streams of flops. */
export function capFlops(): void {
  for (const song of state.songs) {
    if (!isReleased(song) || song.releaseEvent !== 'flop' || song.streams <= MOST_STREAMS) continue;
    song.streams = MOST_STREAMS;
    song.platStreams = splitPlatforms(MOST_STREAMS);
  }
}

/** The share of a week's streams that is left in the next one, by age in weeks. */
const DECAY = [
  { until: 4, kept: 0.96 },
  { until: 8, kept: 0.92 },
  { until: 16, kept: 0.88 },
  { until: 26, kept: 0.83 },
] as const;
const OLD_SONG_KEEPS = 0.78;

/** In older versions, weekly and total streams could contradict each other. Corrects one from the other. */
export function syncWeeklyStreams(): void {
  for (const song of state.songs) {
    if (isReleased(song)) syncSong(song);
  }
  console.info('Compatibility: Stream sync migration applied to old songs.');
}

function syncSong(song: Song): void {
  const age = Math.max(0, state.week - (releaseWeekOf(song) || state.week));
  const kept = DECAY.find(({ until }) => age <= until)?.kept ?? OLD_SONG_KEEPS;
  const { streams: total, weeklyStreams: weekly } = song;
  const expected = Math.floor(total * (1 - kept) * kept ** Math.min(age, 52));
  if (expected > 0 && (weekly > expected * 2 || weekly < expected * 0.1)) song.weeklyStreams = expected;
  if (total === 0 && weekly > 0) song.streams = Math.floor((weekly * Math.max(1, age)) / (1 - kept));
  if (!song.platStreams.spotify) song.platStreams = roughSplit(song.streams);
}

function roughSplit(total: number): PlatformStreams {
  const share = (percent: number) => Math.floor((total * percent) / 100);
  return {
    spotify: share(40),
    apple: share(20),
    pulse: share(15),
    soundcloud: share(5),
    tidal: share(20),
    youtube: 0,
  };
}

/** Reduces values above the cap on a logarithmic scale, which keeps their order. */
export function compress(figure: number, cap: number): number {
  return figure > cap ? Math.floor(cap * (1 + Math.log10(figure / cap))) : figure;
}
