import { seededChance, withChance } from '../../core/chance';
import type { OwnedLabel, RosterArtist, ShortlistProspect } from '../../core/record/own-label';
import { lblTaxRate, owedBy, STANDARD_SPLIT } from './money';
import { likelyQuality, rolledQuality, weeksFor } from './projects';
import { lastingShare, lblDebutFor, pushFor, recentArtists, TEAM_WEEKS } from './releases';
import { lblTier } from './standing';
import { type LabelFormat, LBL_FORMATS, LBL_STREAM_RATE } from './tables.data';

/** What a record brings the label in two years, before its costs. Eight of ten records lie between `bad` and `good`. */
export interface RecordOutlook {
  bad: number;
  likely: number;
  good: number;
}

const WEEKS = 104;
const RECORDS = 101;

/**
 * Who else has a record on the team's hands when this one is done, with those who are recording now. `later` is how many
 * weeks the artist waits before they begin.
 */
function othersThen(label: OwnedLabel, artist: RosterArtist, format: LabelFormat, later = 0): string[] {
  const recording = label.projects.map(({ artistName }) => artistName).filter((name) => name !== artist.name);
  return [...recording, ...recentArtists(label, later + weeksFor(label, artist, format))];
}

/** How many records the team has on its hands when this one is done. */
export const atOnceThen = (label: OwnedLabel, artist: RosterArtist, format: LabelFormat): number =>
  1 + othersThen(label, artist, format).length;

/**
 * Whether the team has time for the artist's next record. If not, that record would only take away from what others get,
 * or from the artist's last one.
 */
export function isTeamFree(label: OwnedLabel, artist: RosterArtist, later = 0): boolean {
  const others = othersThen(label, artist, LBL_FORMATS[0], later);
  return others.length < lblTier(label.reputation).team && !others.includes(artist.name);
}

/** In how many weeks it is the artist's turn. Undefined if that depends on records that others are still making. */
export function weeksToTurn(label: OwnedLabel, artist: RosterArtist): number | undefined {
  const weeks = Array.from({ length: TEAM_WEEKS + 1 }, (_, later) => later);
  return weeks.find((later) => isTeamFree(label, artist, later));
}

export const outlookFor = (label: OwnedLabel, artist: RosterArtist, format: LabelFormat): RecordOutlook =>
  outlookBeside(label, artist, format, [...othersThen(label, artist, format), artist.name]);

type Recording = Pick<RosterArtist, 'talent' | 'mood' | 'split' | 'advance' | 'recouped' | 'weeklyStreams'>;

/**
 * Makes the record a hundred times, with the same rules and different luck, and changes nothing. `names` has an artist
 * for each record that the team has on its hands.
 */
function outlookBeside(
  label: OwnedLabel,
  artist: Recording,
  format: LabelFormat,
  names: readonly string[],
): RecordOutlook {
  let weeks = 0;
  for (let age = 1; age <= WEEKS; age++) weeks += lastingShare(label, age);
  const likely = likelyQuality(label, artist);
  const kept = withChance(seededChance(RECORDS), () =>
    Array.from({ length: RECORDS }, () => {
      const debut = lblDebutFor(label, artist, rolledQuality(likely), format.id, names);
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

/** Without two artists, a label stands still when one of them leaves. */
const FEWEST = 2;

/**
 * Whether the label earns more with this artist than without, from a single whenever it is their turn. Their advance is
 * no cost beside their share: it is paid back out of it.
 */
export function isWorthSigning(label: OwnedLabel, { talent, split }: ShortlistProspect): boolean {
  const { length: others } = label.roster;
  if (others < FEWEST) return true;
  const [single] = LBL_FORMATS;
  const artist = { talent, split, mood: 75, weeklyStreams: 0, advance: 0, recouped: 0 };
  const alone = outlookBeside(label, artist, single, ['']).likely * (1 - lblTaxRate(label));
  const more = alone * (pushFor(label, others + 1) - pushFor(label, others));
  return more > single.cost;
}
