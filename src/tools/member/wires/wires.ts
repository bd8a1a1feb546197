import { charge, receive } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import { keepInCareer } from '../../../core/keep-in-career';
import { count, orZero } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { flushCareer } from '../../../core/saving/save-game';
import { session } from '../../../core/saving/session';
import { appState, currentSlot, saveGlobalAppState } from '../../../core/slots/app-state';
import { state } from '../../../core/state';
import { forThisCareer, later } from '../../../core/this-career';
import { sentence } from '../../../i18n/sentence';
import type { JsonRecord } from '../../../platform/store/json';
import { tellInside } from '../../../shell/overlays/tell-for-sure';

/**
 * Wires send cash from one career to another. Careers are stored separately, so the game may be killed after one of
 * them has changed and before the other has. To keep the money from being lost or doubled, the device keeps an account
 * for each career: a wire takes it from the sender's account and puts it with what waits for the receiver, in a single
 * write. Each career remembers how much of its account its cash already includes, and the difference is settled when
 * it is opened. What was sent is also counted apart, because a career that returns to an earlier time has that money
 * again, while all that came since is still owed to it.
 */

interface WireFields {
  /** The part of its account in `appState.wired` that the cash already includes. */
  wiredCash: number;
  /** The part of `appState.wiredAway` that it includes. */
  wiredAway: number;
}

declare module '../../../core/record/career' {
  interface Career extends WireFields {}
}

keepInCareer<WireFields>({}, () => ({ wiredCash: 0, wiredAway: 0 }));

/** A copy of a career in another slot has an account of its own. */
const accountOf = (slot: number, { lifeMark }: { lifeMark?: unknown }): string => `${slot}:${lifeMark}`;
const accountName = (): string => accountOf(currentSlot(), state);

/** Before its first wire on this device, a career has the account that it brought along. */
const balance = (account: string): WireFields =>
  appState.wired[account] === undefined
    ? state
    : {
        wiredCash: orZero(appState.wired[account]),
        wiredAway: orZero(appState.wiredAway[account]),
      };

type Past = Partial<Record<keyof WireFields | 'lifeMark', unknown>>;

/** Dollars that came by wire since the career was as in this copy. */
const cameTo = ({ wiredCash, wiredAway }: WireFields, past: Past): number =>
  Math.max(0, wiredCash + wiredAway - orZero(past.wiredCash) - orZero(past.wiredAway));

/** Dollars that came by wire since the running career was as in this copy. */
export const cameSince = (past: JsonRecord): number => cameTo(balance(accountName()), past);

/**
 * Call this for a career that returns to an earlier week, or comes from a backup. It has all the cash that it had then,
 * even if some was sent away since. What has come since is still added when it is opened.
 */
export function forgetSentWires(slot: number, past: Past): void {
  const account = accountOf(slot, past);
  if (appState.wired[account] === undefined) return;
  const today = balance(account);
  past.wiredCash = today.wiredCash - cameTo(today, past);
  past.wiredAway = today.wiredAway;
}

/** Brings the cash in line with the account. Returns the change. */
export function settle(): number {
  const { wiredCash, wiredAway } = balance(accountName());
  const owed = wiredCash - state.wiredCash;
  Object.assign(state, { wiredCash, wiredAway });
  if (owed > 0) receive({ cash: owed, bookedAs: 'exchange' });
  else if (owed < 0) charge({ cash: -owed, bookedAs: 'exchange' });
  return owed;
}

const waitingIn = (slot: number): number => count(appState.pendingTransfers[slot]?.cash);

/**
 * Moves money from what waits for a slot to the account of the running career, or back if it is negative. False if it
 * couldn't be stored; then nothing has moved. The career must have been saved before, or its account might not be found
 * again.
 */
export async function move(slot: number, dollars: number): Promise<boolean> {
  const account = accountName();
  const put = (amount: number) => {
    const { wiredCash, wiredAway } = balance(account);
    appState.wired[account] = wiredCash + amount;
    appState.wiredAway[account] = dollars < 0 ? wiredAway - amount : wiredAway;
    appState.pendingTransfers[slot] = {
      ...appState.pendingTransfers[slot],
      cash: waitingIn(slot) - amount,
    };
  };
  put(dollars);
  if ((await saveGlobalAppState()) === true) return true;
  put(-dollars);
  void saveGlobalAppState();
  return false;
}

const PAUSE = 2_000;

/** Collects what other careers have sent to this one. If it can't be stored now, it goes on waiting. */
export async function checkPendingTransfers(): Promise<void> {
  const late = settle();
  if (late < 0) {
    showToast(
      'Wire Sent 🏦',
      sentence`$${formatCompact(-late)} has gone to another of your careers.`,
      'info',
    );
  }
  const slot = currentSlot();
  const isWaiting = waitingIn(slot) > 0;
  // A backup is still being restored, and nothing else can be saved until that is done.
  if (isWaiting && session.isRestoring) later(PAUSE, checkPendingTransfers);
  const isHere =
    isWaiting && (await forThisCareer(flushCareer())) && (await forThisCareer(move(slot, waitingIn(slot))));
  const dollars = Math.max(0, late) + (isHere ? settle() : 0);
  if (late === 0 && dollars === 0) return;
  updateUI();
  if (dollars > 0) later(PAUSE, () => tellInside('incomingWire', { dollars }));
  await flushCareer();
}
