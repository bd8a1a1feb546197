import { sendMail } from '../../common/mail';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { type ManagerProfile, managerWith } from './roster';

/** Who manages the player, whether they work at the moment or not. */
export const hired = (): ManagerProfile | undefined => managerWith(state.management.managerId);

/** Who works for the player now: hired, paid and under a contract that the player has seen. */
export function atWork(): ManagerProfile | undefined {
  const { needsContract, paused } = state.management;
  return needsContract || paused ? undefined : hired();
}

/** Before the player asks something of them. */
export function refuseWhilePaused(): void {
  if (atWork()) return;
  throw new Refusal('Management is paused', 'Settle the contract or the salary first.');
}

/** Dollars for four weeks: what was agreed, not what the roster asks of others. */
export const salary = (): number => state.management.salary || hired()?.salary || 0;

const LONGEST_LOG = 160;

/** Writes down what happened, for the player to read. */
export function note(text: string): void {
  const { management, week } = state;
  management.activity = [{ week, text }, ...management.activity].slice(0, LONGEST_LOG);
}

/** The manager writes to the player. */
export function write(subject: string, body: string): void {
  const sender = hired()?.name ?? 'Management';
  sendMail('management', { sender, subject, body, time: `Game week ${state.week}` });
}
