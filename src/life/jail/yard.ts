import { receive } from '../../common/price';
import { chance, uniform } from '../../core/chance';
import { within } from '../../core/numbers';
import type { Jail } from '../../core/record/life';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { NEWS } from './news.data';
import { advanceJailTime, gainBuzz, walkFree, worstWeek } from './sentence';

export type YardAction = 'workout' | 'work' | 'fight' | 'riot';

const percent = (value: number): number => within(0, value, 100);

/** From this reputation on, others follow the artist into a riot. */
export const LEADER = 50;

export function whyNoRiot({ rep, hasRioted }: Jail): string | null {
  if (rep < LEADER) return `Reach ${LEADER} Rep to lead a Riot`;
  return hasRioted ? 'The guards have been watching you since the riot' : null;
}

const WORKOUT = 15;
const LAUNDRY = 5;
const LOST_FIGHT = { health: 30, rep: 10 };
const LOST_RIOT = 40;

/** The health left after the worst that can happen in a week like this. At 0 the artist dies. */
export function worstCase(action: YardAction | 'quiet', { health, rep }: Jail): number {
  switch (action) {
    case 'quiet':
      return health - worstWeek(rep);
    case 'workout':
      return percent(health + WORKOUT) - worstWeek(rep + 2);
    case 'work':
      return health - LAUNDRY - worstWeek(rep);
    case 'fight':
      return health - LOST_FIGHT.health - worstWeek(rep - LOST_FIGHT.rep);
    case 'riot':
      return health - LOST_RIOT - worstWeek(rep);
  }
}

/** What the player is told about the week, or null if no week passes. */
type Story = Parameters<typeof advanceJailTime> | null;

/** Does something in the yard that fills a week. A riot that succeeds takes none. */
export function jailAction(action: YardAction): void {
  const story = DEEDS[action](state.jail);
  if (story) advanceJailTime(...story);
}

/** The chance in percent to win a fight in the yard. */
export const chanceInFight = ({ rep, shivs }: Jail): number => percent(30 + rep / 2 + (shivs > 0 ? 40 : 0));

const DEEDS: Record<YardAction, (jail: Jail) => Story> = {
  workout(jail) {
    jail.health = percent(jail.health + WORKOUT);
    jail.rep = percent(jail.rep + 2);
    return [`Hit the weights. +${WORKOUT} Health.`, 'success'];
  },
  work(jail) {
    receive({ cash: 1_500, bookedAs: 'Job', of: 'Prison laundry' });
    jail.health -= LAUNDRY;
    return ['Worked laundry duty. Earned $1,500.', 'success'];
  },
  /** A shiv is used up, whoever wins. */
  fight(jail) {
    const odds = chanceInFight(jail);
    jail.shivs = Math.max(0, jail.shivs - 1);
    if (uniform(0, 100) < odds) {
      jail.rep = percent(jail.rep + 20);
      return ['Won the yard fight! +20 Rep.', 'success'];
    }
    jail.health -= LOST_FIGHT.health;
    jail.rep = percent(jail.rep - LOST_FIGHT.rep);
    return ['Got jumped in the yard. -30 Health, -10 Rep.', 'error'];
  },
  riot(jail) {
    const obstacle = whyNoRiot(jail);
    if (obstacle) throw new Refusal('No Riot', `${obstacle}.`);
    jail.hasRioted = true;
    if (chance(0.4)) return breakOut();
    jail.sentence += 20;
    jail.health -= LOST_RIOT;
    return ['Riot quelled by SWAT. +20 Weeks, -40 Health.', 'error'];
  },
};

const FAME = 10_000;

/** Breaking out makes an artist famous once. */
function breakOut(): null {
  const isNews = !state.hasBrokenOut;
  state.hasBrokenOut = true;
  if (isNews) gainBuzz(FAME);
  walkFree(isNews ? NEWS.brokenOut : NEWS.brokenOutAgain);
  return null;
}
