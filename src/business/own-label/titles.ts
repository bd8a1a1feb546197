import { chance, pick, uniform } from '../../core/chance';
import type { LabelTrack } from '../../core/record/own-label';
import { sentence } from '../../i18n/sentence';
import { BIO_OPENERS, TITLE_BEGINS, TITLE_ENDS, TRACK_TITLES } from './tables.data';

/** A title for a new record. `taken` are those of the label so far. */
export function _lblTitleFor(taken: ReadonlySet<string>): string {
  let title = '';
  for (let draw = 0; draw < 20 && (!title || taken.has(title)); draw++) {
    title = `${pick(TITLE_BEGINS)} ${pick(TITLE_ENDS)}`;
  }
  return title;
}

/** The tracks with their streams, the most played first. A single is its only track. */
export function _lblTracks(title: string, count: number, debut: number): LabelTrack[] {
  const tracks = Math.max(1, count);
  if (tracks === 1) return [{ title, streams: Math.max(200, debut) }];
  const used = new Set<string>();
  return Array.from({ length: tracks }, (_, place): LabelTrack => {
    const share = (place === 0 ? 0.3 : 0.7 / (tracks - 1)) * uniform(0.7, 1.3);
    return { title: trackTitle(used), streams: Math.max(200, Math.floor(debut * share)) };
  }).sort((one, other) => other.streams - one.streams);
}

/** No record has the same title twice, as long as there are enough. */
function trackTitle(used: Set<string>): string {
  const free = TRACK_TITLES.flatMap((word) => [word, `${word} II`]).filter((title) => !used.has(title));
  const first = free.filter((title) => !title.endsWith(' II'));
  const title = pick(first.length > 0 && !chance(0.3) ? first : free) ?? pick(TRACK_TITLES)!;
  used.add(title);
  return title;
}

export const _lblBio = ({ signedWeek = 1 }: { signedWeek?: number }): string =>
  `${pick(BIO_OPENERS)} ${sentence`Signed to the roster in week ${signedWeek}.`}`;
