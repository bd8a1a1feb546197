/*
 * Compares the career's figures with what a level asks for, and turns each requirement into a line
 * with its progress and texts. Two tables decide which kinds are listed, in which order and under
 * which label; a single function measures both. The lines can then be summed up as one percentage,
 * in which each line weighs the same.
 */
import { formatCompact, formatMoney } from '../../core/format';
import { within } from '../../core/numbers';
import { NEVER_CHARTED } from '../../sim/model/hits';
import type { CareerLevel } from './career-levels.data';
import { type CareerStats, evaluateCareerLevel } from './evaluate';

export interface RequirementLine {
  /**
   * Also identifies the line: lists use it as their key, and `levelProgress` finds the chart place
   * by it.
   */
  label: string;
  isMet: boolean;
  /** The progress from 0 to 1. */
  share: number;
  value: string;
  /** What the level asks for: "35K fans". */
  asked: string;
}

/**
 * Count and money differ only in how they are written. For a rank the comparison is reversed, and
 * a deal shows words instead of figures.
 */
type Form = 'count' | 'money' | 'rank' | 'deal';
type Line = readonly [kind: keyof CareerStats, label: string, form: Form];

/**
 * The order here is the order on screen. `levelProgress` looks for the label "Chart Peak", so the
 * two must change together.
 */
const EVERYTHING: readonly Line[] = [
  ['fans', 'Fans', 'count'],
  ['buzz', 'Buzz', 'count'],
  ['cash', 'Cash', 'money'],
  ['songs', 'Songs', 'count'],
  ['hits', 'Hit Songs', 'count'],
  ['revenue', 'Revenue', 'money'],
  ['netWorth', 'Net Worth', 'money'],
  ['albums', 'Albums', 'count'],
  ['gigs', 'Gigs', 'count'],
  ['maxLikes', 'Post Likes', 'count'],
  ['awards', 'Awards', 'count'],
  ['age', 'Years Active', 'count'],
  ['chartPeak', 'Chart Peak', 'rank'],
  ['label', 'Label Deal', 'deal'],
];

/**
 * Cash, albums, gigs, post likes, awards and chart peak are left out, so a level can still be out
 * of reach when all of these are met.
 */
const IN_SHORT: readonly Line[] = [
  ['songs', 'Songs', 'count'],
  ['fans', 'Fans', 'count'],
  ['buzz', 'Buzz', 'count'],
  ['hits', 'Number 1 Hits', 'count'],
  ['revenue', 'Revenue', 'money'],
  ['label', 'Label', 'deal'],
  ['netWorth', 'Net Worth', 'money'],
  ['age', 'Years Passed', 'count'],
];

/**
 * Used where the label in lower case would not read well after a number; other kinds fall back to
 * their label.
 */
const IN_A_SENTENCE: Partial<Record<keyof CareerStats, string>> = {
  hits: 'hits',
  maxLikes: 'likes on a post',
  age: 'years of music',
};

/** All requirements of a level, with the career's figures. */
export const requirementLines = (level: CareerLevel): RequirementLine[] => measure(level, EVERYTHING);

/** The requirements shown on the dashboard. */
export const taskLines = (level: CareerLevel): RequirementLine[] => measure(level, IN_SHORT);

function measure(level: CareerLevel, lines: readonly Line[]): RequirementLine[] {
  const stats = evaluateCareerLevel();
  const { req } = level;
  return lines
    .filter(([kind]) => req[kind] !== undefined)
    .map(([kind, label, form]) => {
      // The label deal is a boolean, which becomes 0 or 1 and can be compared like the other
      // figures.
      const current = Number(stats[kind]);
      const threshold = Number(req[kind]);
      if (form === 'rank') {
        const rank = current >= NEVER_CHARTED ? 'Unranked' : `#${current}`;
        // A lower rank is better, so the fraction is turned round: place 50 on the way to 20 gives
        // 0.4.
        const share = Math.min(1, threshold / Math.max(1, current));
        const asked = threshold === 1 ? 'a number one' : `a place in the top ${threshold}`;
        return { label, isMet: current <= threshold, share, value: `${rank} / #${threshold}`, asked };
      }
      // Held between 0 and 1, so that a debt takes nothing from the other lines and a surplus
      // can't make up for them.
      const share = within(0, current / threshold, 1);
      const isMet = current >= threshold;
      if (form === 'deal') {
        const value = isMet ? 'Signed ✅' : 'Not signed';
        return { label, isMet, share, value, asked: 'a label deal' };
      }
      const write = form === 'money' ? formatMoney : formatCompact;
      const [has, needs] = [write(current), write(threshold)];
      const plural = IN_A_SENTENCE[kind] ?? label.toLowerCase();
      const isOne = threshold === 1;
      // "3.0K" is shortened to "3K", and for a threshold of one "albums" becomes "album".
      const asked = `${needs.replace('.0', '')} ${isOne ? plural.replace(/s$/, '') : plural}`;
      return {
        label,
        isMet,
        share,
        value: `${has} / ${needs}`,
        asked,
      };
    });
}

/** The total progress in percent. */
export const overallShare = (lines: readonly RequirementLine[]): number =>
  Math.round(inPercent(lines.map(({ share }) => share)));

/** The same for the dashboard, where a chart place only counts once it is reached. */
export const levelProgress = (lines: readonly RequirementLine[]): number =>
  inPercent(lines.map(({ label, isMet, share }) => (label === 'Chart Peak' ? Number(isMet) : share)));

/**
 * Without lines the mean would be 0 / 0, so an empty list counts as no progress.
 */
const inPercent = (shares: readonly number[]): number =>
  shares.length === 0 ? 0 : (shares.reduce((sum, share) => sum + share, 0) / shares.length) * 100;
