/*
 * Supplies test play with ideas for using the member tools. An entry looks at the career and
 * returns either a falsy value, when the idea doesn't apply, or an object that describes it, with
 * a `tap` that carries it out. Apart from the tribute, which depends on `isTributeWaiting` alone,
 * the entries must also pass `isTempted`. Several of them draw their random figure or tool first,
 * so those draws happen even when the idea is then dropped.
 */
import type { Ideas } from '../../../testing/choice';
import { chance, pick, whole } from '../../core/chance';
import { isEnergyUnlimited } from '../../core/energy';
import { appState } from '../../core/slots/app-state';
import { state } from '../../core/state';
import { addGodFans, BOOSTS, leftOf, refillGodEnergy, safeInject } from './boosts/boosts';
import { applyGlobalReachEdit } from './boosts/reach';
import { ALBUM_GIFTS, albumsToForce, executeForceHitAlbum } from './forced-hits/force-album';
import { executeForceHit, songsToForce } from './forced-hits/force-song';
import { hitsLeft } from './forced-hits/range';
import { forceAListFeature } from './identity/a-list-feature';
import { TOP_ACTORS } from './identity/actors.data';
import { autoChangeName, executeRenameVIP, randomStageName } from './identity/rebrand';
import { claimMonthlyBonus, claimRealDaily, DAILY_REWARDS, MONTHLY_BONUS, streakDay } from './rewards/daily';
import {
  claimDailyGodModeCash,
  claimDailyReward,
  claimWeeklyPremiumCash,
  GRANT,
  TRIBUTE,
} from './rewards/grants';
import { allMaxed, currentSkills, premiumSaveSkills } from './skills/edit-skills';

/** Players who use these tools no longer meet the problems of ordinary careers, so it happens late and rarely. */
const isTempted = () => state.week > 300 && chance(0.3);

/**
 * The same label under which `executeForceHitAlbum` receives its cash. It names no amount.
 */
const exchange = { bookedAs: 'exchange' } as const;

export const choices: Ideas = {
  'force a hit': () => {
    // `executeForceHit` throws a Refusal when no uses are left, so the count is checked before a
    // song is picked.
    const song = isTempted() && hitsLeft() > 0 && pick(songsToForce());
    return song && { on: song.title, isOnce: true, tap: () => executeForceHit(song.id) };
  },
  'force an album': () => {
    // Copies that were ordered ahead would be paid as well.
    const album = isTempted() && pick(albumsToForce().filter(({ presaveCount }) => presaveCount === 0));
    // `album` is false when the player isn't tempted and undefined when nothing fits. Either value
    // is passed on as "no idea".
    return (
      album && {
        on: album.title,
        price: exchange,
        pays: ALBUM_GIFTS.cash,
        isOnce: true,
        tap: () => executeForceHitAlbum(album.id),
      }
    );
  },
  'claim the reward of the day': () =>
    isTempted() && {
      pays: DAILY_REWARDS[streakDay() - 1]!.cash,
      rests: true,
      isOnce: true,
      tap: claimRealDaily,
    },
  'claim the bonus of the month': () =>
    isTempted() &&
    appState.monthlyGiftAvailable && {
      pays: MONTHLY_BONUS.cash,
      rests: true,
      isOnce: true,
      tap: claimMonthlyBonus,
    },
  'collect the tribute': () =>
    state.isTributeWaiting && {
      price: exchange,
      pays: TRIBUTE.cash,
      rests: true,
      isOnce: true,
      tap: claimDailyReward,
    },
  'take a grant': () => {
    // Both tools share one `pays` below, so whichever is picked has to bring `GRANT`.
    const tap = pick([claimDailyGodModeCash, claimWeeklyPremiumCash])!;
    return isTempted() && { price: exchange, pays: GRANT, isOnce: true, tap };
  },
  'boost the cash': () => {
    const amount = whole(1, 1_000_000);
    // The idea needs more than three times the amount to be left: for 400,000, `leftOf('cash')`
    // must exceed 1,200,000.
    return (
      isTempted() && leftOf('cash') > 3 * amount && { pays: amount, tap: () => BOOSTS.cash.apply(amount) }
    );
  },
  'boost the energy': () =>
    isTempted() && !isEnergyUnlimited() && { rests: true, tap: () => BOOSTS.energy.apply(whole(1, 500)) },
  'boost the hype': () => isTempted() && { tap: () => BOOSTS.hype.apply(whole(1, 2_000)) },
  'boost the fans': () => isTempted() && { tap: () => BOOSTS.fans.apply(whole(1, 20_000)) },
  'play god': () => {
    const tap = pick([refillGodEnergy, addGodFans, () => safeInject('buzz')])!;
    return isTempted() && { rests: true, tap };
  },
  'edit the reach': () =>
    isTempted() && { tap: () => applyGlobalReachEdit({ ytSubscribers: whole(-5, 30_000_000) }) },
  'edit the skills': () => {
    // One time in five all skills go to the top. Otherwise the current levels are copied and
    // `vocals` alone gets a new figure from 0 to 100.
    const levels = chance(0.2) ? allMaxed() : { ...currentSkills(), vocals: whole(0, 100) };
    return isTempted() && { tap: () => premiumSaveSkills(levels) };
  },
  rebrand: () => {
    const name = randomStageName();
    // The name is drawn once, so `on` and the tap agree. Which of the two ways to rename is used
    // is decided at the tap.
    const tap = () => (chance(0.5) ? autoChangeName(name) : executeRenameVIP(name));
    return isTempted() && { on: name, tap };
  },
  'call a film star': () => {
    const name = pick(TOP_ACTORS);
    return isTempted() && { on: name, tap: () => forceAListFeature(name) };
  },
};
