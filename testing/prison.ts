/*
 * Plays through a raid and the jail term that may follow, with random choices. Outside, a bribe or
 * an escape is tried, and surrender settles what is left of the raid. Inside, rounds of yard
 * actions go on until `state.jail.active` is false, some of them after a purchase, a song, a
 * lawyer or an appeal.
 */
import { chance, pick } from '../src/core/chance';
import { state } from '../src/core/state';
import { RECORDING, recordJailSong } from '../src/life/jail/cell-song';
import { fileAppeal, hireLawyer, isWaiting, resolveAppeal, stageOf } from '../src/life/jail/court';
import { COURTS, LAWYERS } from '../src/life/jail/law.data';
import {
  attemptBribePolice,
  attemptEscapePolice,
  bribeFor,
  RUNNING,
  raid,
  surrenderToPolice,
} from '../src/life/jail/raid';
import { buyContraband, CONTRABAND, isOffered, priceOf } from '../src/life/jail/shop';
import { jailAction } from '../src/life/jail/yard';
import { type Choice, take } from './choice';

/** Lives through whatever the police have begun, until the artist is free. Returns the number of weeks inside. */
export async function throughPrison(): Promise<number> {
  const before = state.week;
  if (raid.value) {
    const { bribe } = raid.value;
    const way = pick([
      { tap: attemptBribePolice, price: bribeFor(bribe) },
      { tap: attemptEscapePolice, price: RUNNING },
    ])!;
    if (!(await take({ ...way, isOnce: true }))) surrenderToPolice();
    // An attempt can be made and still leave the raid open, which would otherwise outlast this
    // call.
    if (raid.value) surrenderToPolice();
  }
  while (state.jail.active) {
    if (chance(0.4)) await take(inside());
    // Nobody survives a lost fight in a bad state.
    const isFit = state.jail.active && state.jail.health > 60;
    // Asked again because an appeal in the cell may have ended the term. With a health of 60 it is
    // always a workout, from 61 on any of the three.
    if (state.jail.active) jailAction(isFit ? pick(['work', 'fight', 'workout'])! : 'workout');
  }
  return state.week - before;
}

/** Something to do in the cell. */
function inside(): Choice {
  const item = pick(CONTRABAND.filter((each) => isOffered(each, state.jail)))!;
  const lawyer = pick(LAWYERS)!;
  const court = COURTS.find((each) => stageOf(each, state.jail) === 'READY')!;
  return pick<Choice>([
    { tap: () => buyContraband(item), price: priceOf(item), on: item.name },
    { tap: () => recordJailSong('Free Me'), price: RECORDING },
    {
      // The lawyer already hired costs nothing more.
      tap: () => hireLawyer(lawyer.id),
      price: { cash: state.jail.lawyer?.id === lawyer.id ? 0 : lawyer.cost, bookedAs: 'Legal Fees' },
      on: lawyer.name,
      isOnce: true,
    },
    {
      tap() {
        fileAppeal(court);
        // An appeal that is still waiting after filing is decided at once, in the same tap.
        if (isWaiting(court)) resolveAppeal(court, 'remorse');
      },
      price: { cash: court.cost, bookedAs: 'Legal Fees' },
      on: court.name,
    },
  ])!;
}
