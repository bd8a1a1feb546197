import { AGE_YEAR } from '../../core/calendar';
import { chance, whole } from '../../core/chance';
import { within } from '../../core/numbers';
import type { OwnedLabel, RosterArtist } from '../../core/record/own-label';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { STANDARD_SPLIT } from './money';
import { lblLogFeed, moveReputation } from './standing';

export const MOST_SPLIT = 50;

/** Stars sign short deals, and artists who still develop long ones. */
export function lblRollContractYears(talent: number): number {
  const least = talent >= 80 ? 2 : talent >= 60 ? 3 : 4;
  return least + whole(0, 1);
}

/** Artists of old careers have no contract yet. Theirs doesn't end at once. */
export function lblEnsureContract(artist: RosterArtist): void {
  artist.contractYears ||= lblRollContractYears(artist.talent || 50);
  if (!artist.contractEndWeek) {
    const end = (artist.signedWeek || state.week || 1) + AGE_YEAR * artist.contractYears;
    artist.contractEndWeek = Math.max(end, state.week + whole(12, 41));
  }
  artist.renewals ||= 0;
}

export const lblWeeksLeft = ({ contractEndWeek }: Pick<RosterArtist, 'contractEndWeek'>): number =>
  Math.max(0, contractEndWeek - state.week);

export function lblTermLabel(artist: Pick<RosterArtist, 'contractEndWeek'>): string {
  const weeks = lblWeeksLeft(artist);
  if (weeks === 0) return 'Expired';
  if (weeks < AGE_YEAR) return weeks === 1 ? '1 wk' : sentence`${weeks} wks`;
  const years = Math.floor(weeks / AGE_YEAR);
  const rest = weeks % AGE_YEAR;
  if (rest === 0) return years === 1 ? '1 yr' : sentence`${years} yrs`;
  return years === 1 ? sentence`1 yr ${rest}w` : sentence`${years} yrs ${rest}w`;
}

export function lblTermColor(artist: Pick<RosterArtist, 'contractEndWeek'>): string {
  const weeks = lblWeeksLeft(artist);
  return weeks <= 8 ? '#fb7185' : weeks <= AGE_YEAR ? '#f59e0b' : '#8e8e93';
}

interface RenewalQuote {
  standardFee: number;
  premiumFee: number;
  /** In percent. */
  standardOdds: number;
  premiumOdds: number;
  years: number;
}

export function lblRenewQuote({ talent, mood, advance }: RosterArtist, label: OwnedLabel): RenewalQuote {
  const base = Math.max(250_000, Math.floor((advance || 500_000) * (0.6 + (talent || 50) / 140)));
  const pull = Math.floor(0.55 * (mood || 50) + 0.3 * label.reputation - (talent >= 80 ? 12 : 0));
  return {
    standardFee: base,
    premiumFee: Math.floor(1.85 * base),
    standardOdds: within(8, pull, 94),
    premiumOdds: within(30, pull + 34, 97),
    years: lblRollContractYears(talent),
  };
}

/** Talks open in the last year. */
export const canTalk = (artist: RosterArtist): boolean => lblWeeksLeft(artist) <= AGE_YEAR;

/** Takes an artist off the label, with whatever waits on the desk about them. */
export function takeOffRoster(label: OwnedLabel, { name }: Pick<RosterArtist, 'name'>): void {
  label.inbox = label.inbox.filter(({ artist }) => artist !== name);
  label.roster = label.roster.filter((artist) => artist.name !== name);
}

/** Takes an artist off the label, and gives up what they were working on. */
export function partWith(label: OwnedLabel, artist: RosterArtist): void {
  label.projects = label.projects.filter(({ artistName }) => artistName !== artist.name);
  takeOffRoster(label, artist);
}

/** The artist leaves. The label keeps their releases and goes on paying their share. */
export function lblArtistWalks(
  label: OwnedLabel,
  artist: RosterArtist,
  reason: string,
  completedDeal = false,
): void {
  for (const release of label.releases) {
    if (release.artistName === artist.name) {
      release.artistSplit = artist.split || release.artistSplit || STANDARD_SPLIT;
    }
  }
  partWith(label, artist);
  if (!completedDeal) moveReputation(label, artist.weeklyStreams > 150_000 ? -3 : -1);
  const title = completedDeal
    ? sentence`${artist.name} completed their deal`
    : sentence`${artist.name} left the label`;
  lblLogFeed('fa-door-open', completedDeal ? '#4ade80' : '#fb7185', title, reason);
}

/** Signs the artist again, from this week on. */
export function lblApplyRenewal(artist: RosterArtist, years: number, splitBump: number): void {
  artist.contractYears = years;
  artist.contractEndWeek = state.week + AGE_YEAR * years;
  artist.renewals += 1;
  if (splitBump) artist.split = Math.min(MOST_SPLIT, (artist.split || STANDARD_SPLIT) + splitBump);
  artist.mood = Math.min(100, (artist.mood || 50) + (splitBump ? 22 : 10));
  const terms = sentence`${years}-year extension at a ${artist.split || STANDARD_SPLIT}% artist split.`;
  lblLogFeed('fa-file-signature', '#4ade80', sentence`Re-signed ${artist.name}`, terms);
}

/** Whether something with these odds in percent happens. */
export const inLuck = (odds: number): boolean => chance(odds / 100);
