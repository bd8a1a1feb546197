import { formatCompact } from '../../core/format';
import type { CareerLevel } from './career-levels.data';
import { type CareerStats, evaluateCareerLevel, NEVER_CHARTED } from './evaluate';

export interface RequirementLine {
  label: string;
  isMet: boolean;
  /** How much of it is there, from 0 to 1. */
  share: number;
  value: string;
}

type Form = 'count' | 'money' | 'rank' | 'deal';
type Line = readonly [kind: keyof CareerStats, label: string, form: Form];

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

/** All that a level asks for, beside what the career has. */
export const requirementLines = (level: CareerLevel): RequirementLine[] => measure(level, EVERYTHING);

/** The few that the dashboard lists. */
export const taskLines = (level: CareerLevel): RequirementLine[] => measure(level, IN_SHORT);

function measure(level: CareerLevel, lines: readonly Line[]): RequirementLine[] {
  const stats = evaluateCareerLevel();
  const { req } = level;
  return lines
    .filter(([kind]) => req[kind] !== undefined)
    .map(([kind, label, form]) => {
      const current = Number(stats[kind]);
      const threshold = Number(req[kind]);
      if (form === 'rank') {
        const rank = current >= NEVER_CHARTED ? 'Unranked' : `#${current}`;
        const share = Math.min(1, threshold / Math.max(1, current));
        return { label, isMet: current <= threshold, share, value: `${rank} / #${threshold}` };
      }
      const share = Math.min(1, current / threshold);
      const isMet = current >= threshold;
      if (form === 'deal') return { label, isMet, share, value: isMet ? 'Signed ✅' : 'Not signed' };
      const sign = form === 'money' ? '$' : '';
      return {
        label,
        isMet,
        share,
        value: `${sign}${formatCompact(current)} / ${sign}${formatCompact(threshold)}`,
      };
    });
}

/** In whole percent. */
export function overallShare(lines: readonly RequirementLine[]): number {
  if (lines.length === 0) return 0;
  return Math.round((lines.reduce((total, { share }) => total + share, 0) / lines.length) * 100);
}
