import { seededChance, withChance } from '../../core/chance';
import { sentence } from '../../i18n/sentence';
import type { AwardCategory, AwardShow } from './award-shows.data';
import { campaignAt, FULL_CAMPAIGN } from './campaign';
import type { Contender } from './contender';
import { isForNewcomers } from './eligibility';
import { isShortlisted, type Points, pointsOf, wouldWin } from './score';

/** Random numbers, evenly spread from 0 to 1. The chance of a nomination is worked out from all pairs of them. */
const LUCKS = Array.from({ length: 20 }, (_, place) => (place + 0.5) / 20);

/** The chance of a nomination, from 0 to 1. It asks the real jury with every kind of luck. */
export function chanceOfNomination(show: Pick<AwardShow, 'prestige'>, points: Points): number {
  const isIn = (mood: number, competition: number): boolean => {
    const rolls = [mood, competition].values();
    return withChance(
      () => rolls.next().value ?? 0,
      () => isShortlisted(show, points),
    );
  };
  let nominated = 0;
  let beaten = 0;
  for (const mood of LUCKS) {
    // In a better mood, the jury still prefers the entry to everything that it has beaten before.
    while (beaten < LUCKS.length && isIn(mood, LUCKS[beaten]!)) beaten += 1;
    nominated += beaten;
  }
  return nominated / LUCKS.length ** 2;
}

const NIGHTS = 400;

/**
 * The chance that a nominee wins, from 0 to 1. It simulates many ceremonies, always with the same random numbers.
 * `areNew` is set for newcomer awards.
 */
export const chanceToWin = (show: Pick<AwardShow, 'prestige'>, points: Points, areNew = false): number =>
  withChance(seededChance(1), () => {
    let won = 0;
    for (let night = 0; night < NIGHTS; night++) won += Number(wouldWin(show, points, areNew));
    return won / NIGHTS;
  });

/**
 * The chance to win, for works that are sure to be nominated: that is what their player still wants to know. Undefined for
 * all others.
 */
export function chanceOnceSure(
  show: Pick<AwardShow, 'prestige'>,
  points: Points,
  category?: Pick<AwardCategory, 'type' | 'name'>,
): number | undefined {
  if (chanceOfNomination(show, points) < 1) return undefined;
  return chanceToWin(show, points, category && isForNewcomers(category));
}

/** Something that would improve the chance of a nomination, and the new chance. */
export interface Lift {
  icon: string;
  what: string;
  how: string;
  chance: number;
}

/** The most effective first. Changes with hardly any effect are left out. */
export function liftsFor(show: AwardShow, contender: Contender, campaign: number): Lift[] {
  const now = chanceOfNomination(show, pointsOf(contender, campaign));
  const { type, peakRank, reach, quality } = contender;
  const counted = type === 'video' ? 'views' : 'streams';
  const after = (changes: Partial<Contender>, strength = campaign) =>
    chanceOfNomination(show, pointsOf({ ...contender, ...changes }, strength));
  const lifts: (Lift | false)[] = [
    campaignAt(show).strength < FULL_CAMPAIGN && {
      icon: 'bullhorn',
      what: 'A full campaign',
      how: 'More voters will have heard it',
      chance: after({}, FULL_CAMPAIGN),
    },
    {
      icon: 'headphones',
      what: sentence`Ten times the ${counted}`,
      how: 'Promotion and playlists help',
      chance: after({ reach: 10 * Math.max(reach, 1_000) }),
    },
    (type === 'song' || type === 'project') &&
      (peakRank || 101) > 10 && {
        icon: 'chart-line',
        what: 'A place in the top ten',
        how: 'Its peak counts, even if it only lasted a week',
        chance: after({ peakRank: 10 }),
      },
    type !== 'artist' &&
      quality < 90 && {
        icon: 'gem',
        what: '90% quality',
        how: 'Nothing counts for more. Worth remembering next time',
        chance: after({ quality: 90 }),
      },
  ];
  return lifts
    .filter((lift) => lift !== false)
    .filter(({ chance }) => chance - now >= 0.01)
    .sort((one, other) => other.chance - one.chance);
}
