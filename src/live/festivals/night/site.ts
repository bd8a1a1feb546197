/*
 * Works out the day at the festival and what the player's free time brings. The bill gives the
 * running order, the neighbours and the act to watch. A choice first applies its own effects on
 * buzz or energy, then its points and text are written down, and the night moves on to the
 * backstage encounters.
 */
import { changeEnergy } from '../../../core/energy';
import { updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { agreeing } from '../../../data/bands';
import { inLanguage } from '../../../i18n/in-language';
import { type BillRow, fesBill } from '../bill';
import type { Festival } from '../catalogue.data';
import { _fesRnd, _fesSeed } from '../seeds';
import { nextEncounter } from './backstage';
import { type NightHere, nightAt, writeDown } from './night';
import { told } from './told';

const TIMES = ['13:00', '14:30', '16:00', '17:30', '19:00', '20:30', '21:45', '23:00', '00:15'] as const;

export interface Stagetime extends BillRow {
  time: string;
}

/** The running order of the day is the poster from top to bottom, so the last act on it closes the night. */
export function fesRunningOrder(festival: Festival, year: number): Stagetime[] {
  const bill = fesBill(festival, year);
  // Counts from the end of TIMES, so a short bill starts later: five acts play from 19:00, and the
  // last row gets 00:15. The bill may have nine acts at most.
  return bill.map((row, place) => ({ ...row, time: TIMES[TIMES.length - bill.length + place]! }));
}

/** The acts before and after the player. */
export function neighboursIn(order: readonly Stagetime[]): string {
  // The player has to be in the order. If they open the day, there is no act before them and that
  // sentence is dropped.
  const own = order.findIndex(({ isPlayer }) => isPlayer);
  const [before, after, last] = [order[own - 1], order[own + 1], order.at(-1)];
  // The name decides between forms such as [is|are], so agreeing comes before the name replaces
  // the @.
  const does = ({ name }: BillRow, what: string) => agreeing(inLanguage(what), name).replace('@', name);
  return [
    before && does(before, '@ [is|are] on before you.'),
    after && does(after, '@ [follows|follow].'),
    last && !last.isPlayer ? does(last, '@ [closes|close] the night.') : inLanguage('You close the night.'),
  ]
    .filter(Boolean)
    .join(' ');
}

/** The act that the player could watch. */
export function actToWatch({ festival, night }: NightHere): BillRow | undefined {
  const others = fesBill(festival, night.year).filter(({ isPlayer }) => !isPlayer);
  // The seed is made of festival and year, which keeps the act the same through redraws.
  return others[Math.floor(_fesRnd(_fesSeed(`${night.fid}${night.year}`) + 4) * others.length)];
}

export type SiteChoice = 'watch' | 'walk' | 'rest' | 'check';

/** Ways of spending the time before the show: the points, and other effects. */
const CHOICES: Record<SiteChoice, (here: NightHere) => readonly [worth: number, says: string]> = {
  watch(here) {
    const artist = actToWatch(here)?.name ?? 'Another artist';
    return _fesRnd(_fesSeed(here.night.fid) + state.week + 2) > 0.4
      ? [5, told('watchGood', { artist })]
      : [-2, told('watchBad', { artist })];
  },
  walk() {
    state.buzz += 6;
    return [6, told('walk')];
  },
  rest() {
    changeEnergy(14);
    return [3, told('rest')];
  },
  check() {
    // Read before the soundcheck takes its 10 energy. With 60 the player still counts as fresh and
    // gets 7 points; read afterwards, 50 would cost 3.
    const isFresh = state.energy > 55;
    changeEnergy(-10);
    return isFresh ? [7, told('checkGood')] : [-3, told('checkBad')];
  },
};

export function fesNightSiteChoice(kind: SiteChoice): void {
  const here = nightAt('site');
  if (!here) return;
  const [worth, says] = CHOICES[kind](here);
  writeDown(here, 'On site', says, worth);
  here.night.step = 'backstage';
  nextEncounter(here);
  updateUI();
}
