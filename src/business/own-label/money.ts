import type { OwnedLabel, RosterArtist } from '../../core/record/own-label';
import { lblSkill, staffOf } from './staff';
import { LBL_BASE_TAX, LBL_STREAM_RATE } from './tables.data';
import { upgradeLevel } from './upgrades';

/** The label's statement for a week, in whole dollars. */
export interface LabelLedgerWeek {
  /** What the streams bring. */
  gross: number;
  /** The artists' share, and how much of it the label keeps until their advances are paid back. */
  contractualRoy: number;
  recoup: number;
  roy: number;
  /** What the label keeps of `gross`. */
  share: number;
  over: number;
  pay: number;
  mkt: number;
  tax: number;
  /** What reaches the bank. */
  net: number;
}

/** What a week of streams brings. */
interface RoyaltyWeek extends Pick<LabelLedgerWeek, 'gross' | 'contractualRoy' | 'recoup' | 'roy'> {
  /** Those whose advance has been paid back completely this week. */
  departures: RosterArtist[];
}

export const STANDARD_SPLIT = 20;

export const owedBy = ({ advance, recouped }: Pick<RosterArtist, 'advance' | 'recouped'>): number =>
  Math.max(0, Math.max(0, advance) - Math.max(0, recouped));

/**
 * The week's royalties. Only the label's own week lets the artists pay back their advances; screens just read. Artists
 * who have left go on getting the share that is written on each release.
 */
export function lblRoyaltyWeek(label: OwnedLabel, applyRecoupment: boolean): RoyaltyWeek {
  const roster = new Map(label.roster.map((artist) => [artist.name, artist]));
  const rows = new Map<string, { gross: number; contracted: number }>();
  const rowOf = (name: string) => {
    const row = rows.get(name) ?? { gross: 0, contracted: 0 };
    rows.set(name, row);
    return row;
  };
  for (const { artistName, artistSplit, weeklyStreams } of label.releases) {
    const split = (roster.has(artistName) ? roster.get(artistName)?.split : artistSplit) || STANDARD_SPLIT;
    const earned = Math.floor(weeklyStreams * LBL_STREAM_RATE);
    const row = rowOf(artistName);
    row.gross += earned;
    row.contracted += Math.floor((earned * split) / 100);
  }
  // Whoever has paid everything back leaves, even without a release.
  for (const name of roster.keys()) rowOf(name);

  const week: RoyaltyWeek = { gross: 0, contractualRoy: 0, recoup: 0, roy: 0, departures: [] };
  for (const [name, { gross, contracted }] of rows) {
    const artist = roster.get(name);
    const withheld = artist ? Math.min(owedBy(artist), contracted) : 0;
    week.gross += gross;
    week.contractualRoy += contracted;
    week.recoup += withheld;
    week.roy += contracted - withheld;
    if (!artist || !applyRecoupment) continue;
    artist.recouped = Math.min(artist.advance, artist.recouped + withheld);
    if (artist.advance > 0 && artist.recouped >= artist.advance) week.departures.push(artist);
  }
  return week;
}

const wages = (label: OwnedLabel): number => staffOf(label).reduce((sum, { salary }) => sum + salary, 0);

function overhead(label: OwnedLabel): number {
  const saved = Math.min(0.45, lblSkill(label, 'finance') * 0.005);
  return Math.floor(label.roster.length * 2_500 * (1 - saved));
}

function marketing(label: OwnedLabel): number {
  const saved = Math.min(0.35, lblSkill(label, 'finance') * 0.0035);
  return Math.floor(label.roster.length * (900 + upgradeLevel(label, 'marketing') * 150) * (1 - saved));
}

export const lblTaxRate = (label: OwnedLabel): number =>
  Math.max(0.06, LBL_BASE_TAX - lblSkill(label, 'finance') * 0.0022);

/** What a week brings and costs. Screens show it as things stand now. */
export function lblWeeklyLedger(
  label: OwnedLabel,
  royalties = lblRoyaltyWeek(label, false),
): LabelLedgerWeek {
  const { gross, contractualRoy, recoup, roy } = royalties;
  const share = gross - roy;
  const [over, pay, mkt] = [overhead(label), wages(label), marketing(label)];
  const profit = share - over - pay - mkt;
  const tax = profit > 0 ? Math.floor(profit * lblTaxRate(label)) : 0;
  return { gross, contractualRoy, recoup, roy, share, over, pay, mkt, tax, net: profit - tax };
}

/** How many weeks the bank lasts if they all go like this one. Null if the label makes no loss. */
export function weeksLeftInBank(label: OwnedLabel): number | null {
  const { net } = lblWeeklyLedger(label);
  return net < 0 ? Math.floor(Math.max(0, label.bank) / -net) : null;
}
