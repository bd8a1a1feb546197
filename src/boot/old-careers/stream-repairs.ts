import { uniform } from '../../core/chance';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import type { PlatformStreams } from '../../core/record/streams';
import { state } from '../../core/state';
import { getLevelCeilings } from '../../sim/model/level-ceilings';
import { splitPlatforms } from '../../sim/model/platform-split';

/** Brings the whole catalogue down to what an artist of this level can reach. */
export function revalueCatalogue(): void {
  const weeklyCap = getLevelCeilings().streamPerSong;
  const lifetimeCap = Math.max(2_000_000, weeklyCap * 30);
  for (const song of state.songs) {
    if (!isReleased(song)) continue;
    song.streams = compress(song.streams, lifetimeCap);
    if (song.weeklyStreams > weeklyCap) song.weeklyStreams = Math.floor(weeklyCap * uniform(0.6, 0.9));
    song.platStreams = splitPlatforms(song.streams);
    if (song.debutStreams > weeklyCap * 1.2) song.debutStreams = Math.floor(weeklyCap * uniform(0.6, 1));
  }
  console.info('Revaluation v2: existing catalog re-based to realistic model.');
}

const MOST_STREAMS = 10_000_000;

/** A flop can't have been heard by everybody. */
export function capFlops(): void {
  for (const song of state.songs) {
    if (!isReleased(song) || song.releaseEvent !== 'flop' || song.streams <= MOST_STREAMS) continue;
    song.streams = MOST_STREAMS;
    song.platStreams = splitPlatforms(MOST_STREAMS);
  }
}

/** What of a week's streams is left in the next, by the weeks since the release. */
const DECAY = [
  { until: 4, kept: 0.96 },
  { until: 8, kept: 0.92 },
  { until: 16, kept: 0.88 },
  { until: 26, kept: 0.83 },
] as const;
const OLD_SONG_KEEPS = 0.78;

/** Weekly streams once had nothing to do with the total. Each is worked out from the other where they disagree. */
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

/** Above the cap a figure grows only by its logarithm: inflated ones come down and keep their order. */
export function compress(figure: number, cap: number): number {
  return figure > cap ? Math.floor(cap * (1 + Math.log10(figure / cap))) : figure;
}
