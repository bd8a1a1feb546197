import { seededChance, withChance } from '../../core/chance';
import type { OwnedLabel, RosterArtist } from '../../core/record/own-label';
import { owedBy, STANDARD_SPLIT } from './money';
import { likelyQuality, rolledQuality, weeksFor } from './projects';
import { lastingShare, lblDebutFor, recordsAtOnce } from './releases';
import { type LabelFormat, LBL_FORMATS, LBL_STREAM_RATE } from './tables.data';

/** What a record brings the label in two years, before its costs. Eight of ten records lie between `bad` and `good`. */
export interface RecordOutlook {
  bad: number;
  likely: number;
  good: number;
}

const WEEKS = 104;
const RECORDS = 101;

/** The records that the team has on its hands when this one is done, with those that others are recording now. */
export function atOnceThen(label: OwnedLabel, artist: RosterArtist, format: LabelFormat): number {
  const others = label.projects.filter(({ artistName }) => artistName !== artist.name).length;
  return others + recordsAtOnce(label, weeksFor(label, artist, format));
}

/** Makes the record a hundred times, with the same rules and different luck, and changes nothing. */
export function outlookFor(label: OwnedLabel, artist: RosterArtist, format: LabelFormat): RecordOutlook {
  let weeks = 0;
  for (let age = 1; age <= WEEKS; age++) weeks += lastingShare(label, age);
  const likely = likelyQuality(label, artist);
  const atOnce = atOnceThen(label, artist, format);
  const kept = withChance(seededChance(RECORDS), () =>
    Array.from({ length: RECORDS }, () => {
      const debut = lblDebutFor(label, artist, rolledQuality(likely), format.id, atOnce);
      const gross = debut * weeks * LBL_STREAM_RATE;
      const share = (gross * (artist.split || STANDARD_SPLIT)) / 100;
      return Math.floor(gross - Math.max(0, share - owedBy(artist)));
    }),
  ).sort((one, other) => one - other);
  const at = (part: number) => kept[Math.floor(part * RECORDS)]!;
  return { bad: at(0.1), likely: at(0.5), good: at(0.9) };
}

/** The part of its cost that a record may lose, because it also makes the label better known. */
const FOR_THE_NAME = 0.1;

/** The format that earns the most above its cost, if the label can pay for it and it earns nearly as much. */
export function bestFormat(label: OwnedLabel, artist: RosterArtist, budget: number): LabelFormat | undefined {
  let best: { format: LabelFormat; profit: number } | undefined;
  for (const format of LBL_FORMATS) {
    if (format.cost > budget) continue;
    const profit = outlookFor(label, artist, format).likely - format.cost;
    if (profit > (best?.profit ?? -FOR_THE_NAME * format.cost)) best = { format, profit };
  }
  return best?.format;
}
