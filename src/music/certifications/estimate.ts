import { orZero } from '../../core/numbers';
import type { Song } from '../../core/record/song';
import { COUNTRY_DATA } from '../../data/countries';

const LEVELS = [
  { level: 'Diamond', units: 'diamond', weight: 3, emoji: '💎' },
  { level: 'Platinum', units: 'plat', weight: 2, emoji: '💿' },
  { level: 'Gold', units: 'gold', weight: 1, emoji: '📀' },
] as const;
const STREAMS_PER_UNIT = 150;

/** A plaque that nobody has awarded: what outsiders guess from a song's streams. */
export type EstimatedCert = Pick<(typeof LEVELS)[number], 'level' | 'emoji'>;

/**
 * The plaque of the country where the song weighs most. Of countries that are alike, the first one counts. Webpedia and
 * the yearly Wrap show this estimate; the award itself (`getHighestCertForItem`) may be another one, and that is meant.
 */
export function getHighestCert({ regionalStreams }: Pick<Song, 'regionalStreams'>): EstimatedCert | null {
  let [most, best]: [number, EstimatedCert | null] = [0, null];
  for (const [code, { certs }] of Object.entries(COUNTRY_DATA)) {
    const sold = Math.floor(orZero(regionalStreams[code]) / STREAMS_PER_UNIT);
    const earned = LEVELS.find(({ units }) => sold >= certs[units]);
    if (!earned || sold * earned.weight <= most) continue;
    const { level, emoji } = earned;
    [most, best] = [sold * earned.weight, { level, emoji }];
  }
  return best;
}
