import { receive } from '../../common/price';
import { chance, uniform } from '../../core/chance';
import { within } from '../../core/numbers';
import type { Jail } from '../../core/record/life';
import { state } from '../../core/state';
import { NEWS } from './news.data';
import { advanceJailTime, walkFree } from './sentence';

export type YardAction = 'workout' | 'work' | 'fight' | 'riot';

const percent = (value: number): number => within(0, value, 100);

/** From this reputation on, others follow the artist into a riot. */
export const LEADER = 50;

const WORKOUT = 15;
const LAUNDRY = 5;
const LOST_FIGHT = { health: 30, rep: 10 };
const LOST_RIOT = 40;

/** What the player is told about the week, or null if no week passes. */
type Story = Parameters<typeof advanceJailTime> | null;

/** Does something in the yard that fills a week. A riot that succeeds takes none. */
export function jailAction(action: YardAction): void {
  const story = DEEDS[action](state.jail);
  if (story) advanceJailTime(...story);
}

/** The chance in percent to win a fight in the yard. */
const chanceInFight = ({ rep, shivs }: Jail): number => percent(30 + rep / 2 + (shivs > 0 ? 40 : 0));

const DEEDS: Record<YardAction, (jail: Jail) => Story> = {
  workout(jail) {
    jail.health = percent(jail.health + WORKOUT);
    jail.rep = percent(jail.rep + 2);
    return [`Hit the weights. +${WORKOUT} Health.`, 'success'];
  },
  work(jail) {
    receive({ cash: 1_500, bookedAs: 'nowhere' });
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
    if (chance(0.4)) return breakOut();
    jail.sentence += 20;
    jail.health -= LOST_RIOT;
    return ['Riot quelled by SWAT. +20 Weeks, -40 Health.', 'error'];
  },
};

const FAME = 10_000;

function breakOut(): null {
  state.buzz += FAME;
  walkFree(NEWS.brokenOut);
  return null;
}
