import { uniform } from '../../core/chance';
import { within } from '../../core/numbers';
import type { Nomination } from '../../core/record/stage';
import { state } from '../../core/state';
import type { AwardShow } from './award-shows.data';
import { _awardFindSubmittedWork } from './contender';

type Show = Pick<AwardShow, 'prestige'>;

/** What the jury thinks of an entry. If the work was deleted, only its quality counts. */
export function _awardSubmissionScore(entry: Nomination, includeLuck = true): number {
  const { workType, quality, campaignStrength = 0, campaignBoost = 0 } = entry;
  const work = _awardFindSubmittedWork(entry);
  const peak = work?.peak;
  const score =
    0.55 * (work?.quality ?? (quality || 50)) +
    Math.min(24, 3.2 * Math.log10(Math.max(1, work?.reach ?? 0))) +
    (peak && peak <= 100 ? Math.min(10, (101 - peak) / 10) : 0) +
    0.15 * Math.min(100, Math.max(campaignStrength, campaignBoost));
  const fame = workType === 'artist' ? Math.min(8, state.fans / 500_000) + Math.min(6, state.buzz / 800) : 0;
  return score + fame + (includeLuck ? uniform(-5, 5) : 0);
}

/** Whether the jury nominates this entry. Important shows subtract points and ask for a higher score. */
export function isShortlisted({ prestige }: Show, entry: Nomination): boolean {
  const penalty = prestige >= 90 ? 10 : prestige >= 80 ? 6 : prestige >= 70 ? 3 : 0;
  const bar = prestige >= 90 ? uniform(48, 66) : prestige >= 75 ? uniform(40, 56) : uniform(32, 46);
  return _awardSubmissionScore(entry) - penalty >= bar;
}

interface Nominee {
  isPlayer: boolean;
  quality: number;
}

/** The score that decides who wins. `entry` is the player's. */
export function _awardWinnerScore(
  { isPlayer, quality }: Nominee,
  entry: Nomination | null,
  { prestige }: Show,
): number {
  if (!isPlayer || !entry) return (quality || 50) * uniform(0.7, 1.1);
  const most = prestige >= 90 ? 92 : prestige >= 75 ? 97 : 100;
  return within(15, _awardSubmissionScore(entry), most) * uniform(0.88, 1.12);
}
