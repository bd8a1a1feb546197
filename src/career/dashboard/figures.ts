import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

const BUZZ_MARKS = [100, 500, 2_000, 10_000, 50_000, 250_000, 1_000_000];
/** With this much hype, the ring is full. */
const FULL_HYPE = 250_000;

/** The next round number for the buzz. */
export function buzzTarget(buzz: number): number {
  return BUZZ_MARKS.find((mark) => buzz < mark) ?? buzz * 2;
}

export function buzzProgress(buzz: number): number {
  return Math.min(1, buzz / buzzTarget(buzz));
}

export function hypeProgress(buzz: number): number {
  return buzz >= FULL_HYPE ? 1 : buzzProgress(buzz);
}

/** The three most streamed released songs. If two are equal, the older one comes first. */
export function topTracks(songs: readonly Song[]): Song[] {
  const top: Song[] = [];
  for (const song of songs) {
    if (!isReleased(song)) continue;
    const place = top.findIndex((kept) => song.streams > kept.streams);
    top.splice(place < 0 ? top.length : place, 0, song);
    top.length = Math.min(top.length, 3);
  }
  return top;
}

/** The change since last week began, including what was won in this one. Undefined in the first week. */
export function changeOf(what: 'fans' | 'buzz'): number | undefined {
  const last = state.weeklyReportHistory.at(-1);
  return last && last[`${what}Diff`] + Math.floor(state[what] - (last[what] ?? state[what]));
}

/** The change in listeners since last week. Undefined in the first week. */
export function listenersDiff(): number | undefined {
  const { week, weeklyReportHistory: reports } = state;
  const before = reports.at(-2)?.listeners ?? (week <= 2 ? 0 : undefined);
  const last = reports.at(-1)?.listeners;
  return last === undefined || before === undefined ? undefined : last - before;
}

/**
 * The reach as Home counts it. The Social Hub also estimates listeners and Chirp's followers, and other numbers for those
 * apps that have counted nobody yet, so the two figures differ in a new career. That is meant.
 */
export function reachOnDashboard(): number {
  const { fans, listeners, tunixListeners, instapicFollowers, chirpFollowers } = state;
  const subscribers = state.ytSubscribers || Math.floor(fans * 0.38);
  const onClipTok = state.cliptokFollowers || Math.min(Math.floor(fans * 1.1), 500_000_000);
  return (
    Math.max(0, Math.floor(listeners)) +
    tunixListeners +
    instapicFollowers +
    chirpFollowers +
    subscribers +
    onClipTok
  );
}

/** Works out followers and listeners that depend on the fans and this week's streams. */
export function updateAudience(): void {
  state.instapicFollowers ||= Math.floor(state.fans * 0.8);
  const weekly = state.songs.reduce((total, song) => total + Math.floor(song.weeklyStreams * 0.2), 0);
  state.tunixListeners = Math.floor((weekly * 4) / 6) + Math.floor(state.fans * 0.03);
}
