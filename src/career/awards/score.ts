import { uniform } from '../../core/chance';
import { within } from '../../core/numbers';
import type { Nomination } from '../../core/record/stage';
import { state } from '../../core/state';
import type { AwardShow } from './award-shows.data';
import { _awardFindSubmittedWork, type Contender } from './contender';

/** What the jury looks at, and the most points for each. */
export const POINTS = { quality: 55, reach: 24, peak: 10, campaign: 15, fans: 8, buzz: 6 } as const;
export type Points = Record<keyof typeof POINTS, number>;

/** The facts for the jury. If the work was deleted, only its quality counts. */
type Judged = Pick<Contender, 'type' | 'quality'> & Partial<Pick<Contender, 'reach' | 'peakRank'>>;

/** The points for an entry. `campaign` is its strength from 0 to 100. Fans and buzz only count for artists. */
export function pointsOf({ type, quality, reach = 0, peakRank }: Judged, campaign: number): Points {
  const isArtist = type === 'artist';
  return {
    quality: 0.55 * quality,
    reach: Math.min(POINTS.reach, 3.2 * Math.log10(Math.max(1, reach))),
    peak: peakRank && peakRank <= 100 ? Math.min(POINTS.peak, (101 - peakRank) / 10) : 0,
    campaign: 0.15 * Math.min(100, campaign),
    fans: isArtist ? Math.min(POINTS.fans, state.fans / 500_000) : 0,
    buzz: isArtist ? Math.min(POINTS.buzz, state.buzz / 800) : 0,
  };
}

export const sumOf = (points: Points): number => Object.values(points).reduce((sum, each) => sum + each, 0);

export const campaignOf = ({ campaignStrength = 0, campaignBoost = 0 }: Partial<Nomination>): number =>
  Math.min(100, Math.max(campaignStrength, campaignBoost));

const luckOfTheDay = (): number => uniform(-5, 5);

/** The current points of the player's entry. */
export const pointsFor = (entry: Nomination): Points =>
  pointsOf(
    _awardFindSubmittedWork(entry) ?? { type: entry.workType, quality: entry.quality || 50 },
    campaignOf(entry),
  );

export const _awardSubmissionScore = (entry: Nomination, includeLuck = true): number =>
  sumOf(pointsFor(entry)) + (includeLuck ? luckOfTheDay() : 0);

/** More important shows subtract points and require a higher score. */
function demandsOf({ prestige }: Pick<AwardShow, 'prestige'>): { penalty: number; bar: [number, number] } {
  const penalty = prestige >= 90 ? 10 : prestige >= 80 ? 6 : prestige >= 70 ? 3 : 0;
  return { penalty, bar: prestige >= 90 ? [48, 66] : prestige >= 75 ? [40, 56] : [32, 46] };
}

/** Whether the jury nominates an entry with these points. Luck plays a part. */
export function isShortlisted(show: Pick<AwardShow, 'prestige'>, points: Points): boolean {
  const { penalty, bar } = demandsOf(show);
  return sumOf(points) + luckOfTheDay() - penalty >= uniform(...bar);
}

interface Nominee {
  isPlayer: boolean;
  quality: number;
}

const othersScore = (quality: number): number => (quality || 50) * uniform(0.7, 1.1);

function playersScore({ prestige }: Pick<AwardShow, 'prestige'>, points: number): number {
  const most = prestige >= 90 ? 92 : prestige >= 75 ? 97 : 100;
  return within(15, points + luckOfTheDay(), most) * uniform(0.88, 1.12);
}

/** The score that decides who wins. `entry` is the player's. */
export function _awardWinnerScore(
  { isPlayer, quality }: Nominee,
  entry: Nomination | null,
  show: Pick<AwardShow, 'prestige'>,
): number {
  if (!isPlayer) return othersScore(quality);
  return playersScore(show, entry ? sumOf(pointsFor(entry)) : 0);
}
