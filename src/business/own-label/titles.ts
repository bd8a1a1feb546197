/*
 * Makes up titles, track lists and a line of biography from word tables. The draws go through the
 * shared `chance` module, so a seeded run repeats them.
 */
import { chance, pick, uniform } from '../../core/chance';
import type { LabelTrack } from '../../core/record/own-label';
import { sentence } from '../../i18n/sentence';
import { BIO_OPENERS, TITLE_BEGINS, TITLE_ENDS, TRACK_TITLES } from './tables.data';

export const _lblTitleFor = (): string => `${pick(TITLE_BEGINS)} ${pick(TITLE_ENDS)}`;

/** The tracks with their streams, the most played first. A single is its only track. */
export function _lblTracks(title: string, count: number, debut: number): LabelTrack[] {
  // A count of 0 becomes a single, and the division by `tracks - 1` below never meets zero.
  const tracks = Math.max(1, count);
  if (tracks === 1) return [{ title, streams: Math.max(200, debut) }];
  return Array.from({ length: tracks }, (_, place): LabelTrack => {
    // Of five tracks the first gets 0.3 and the others 0.175 each, before each varies by up to
    // 30%. The sum can therefore miss `debut`.
    const share = (place === 0 ? 0.3 : 0.7 / (tracks - 1)) * uniform(0.7, 1.3);
    return { title: trackTitle(), streams: Math.max(200, Math.floor(debut * share)) };
  }).sort((one, other) => other.streams - one.streams);
}

const trackTitle = (): string => `${pick(TRACK_TITLES)}${chance(0.3) ? ' II' : ''}`;

export const _lblBio = ({ signedWeek = 1 }: { signedWeek?: number }): string =>
  `${pick(BIO_OPENERS)} ${sentence`Signed to the roster in week ${signedWeek}.`}`;
