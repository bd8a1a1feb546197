import { formatCompact } from '../../core/format';
import { orZero } from '../../core/numbers';
import { type PlatformStreams, playsOfSong } from '../../core/record/streams';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { phoneApps } from '../features';

/** With this total reach, the bar is full. */
const FULL_REACH = 100_000_000;

/** A count as the Social Hub shows it. */
export function figureOf(amount: number, unit: string, id?: string) {
  return { text: formatCompact(amount), unit, id };
}

/** The reach as a score from 0 to 100. */
export function influence(reach: number): number {
  return Math.min(100, Math.round((reach / FULL_REACH) * 100));
}

/** An estimate of the followers in an app that hasn't counted them yet. */
export const percentOfFans = (percent: number): number => wholePercentOf(state.fans, percent);

/**
 * The plays of all released songs on one service. If a song has no count there, this percentage of its streams is used.
 */
export const playsOn = (service: keyof PlatformStreams, percent: number): number =>
  releasedSongs().reduce((sum, song) => sum + playsOfSong(song, service, percent), 0);

export const wholePercentOf = (amount: number, percent: number): number =>
  Math.floor((amount * percent) / 100);

/** How many people each app of the phone brings the player to. */
export const reachOfApps = () =>
  phoneApps().map(({ mark, colour, reach }) => ({ mark, colour, people: orZero(reach?.()) }));

/** The player's reach in all apps together. Home has a rule of its own (`reachOnDashboard`). */
export const reachInSocialHub = (): number => reachOfApps().reduce((total, { people }) => total + people, 0);
