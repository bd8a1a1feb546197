import { sendMail } from '../../common/mail';
import { state } from '../../core/state';
import './record';
import { type ManagerProfile, managerWith } from './roster';

/** The player's manager, even if they aren't working at the moment. */
export const hired = (): ManagerProfile | undefined => managerWith(state.management.managerId);

/** The manager if they are working: paid, and under the current kind of contract. */
export function atWork(): ManagerProfile | undefined {
  const { needsContract, paused } = state.management;
  return needsContract || paused ? undefined : hired();
}

/** The agreed salary for four weeks, in dollars. The roster may show another one by now. */
export const salary = (): number => state.management.salary || hired()?.salary || 0;

/** For when the manager changes: another one has plans of their own. */
export function expireTasks(): void {
  for (const task of state.management.tasks) if (task.status === 'pending') task.status = 'expired';
}

const LONGEST_LOG = 160;

/** Adds a line to the log that the player can read. */
export function note(text: string): void {
  const { management, week } = state;
  management.activity = [{ week, text }, ...management.activity].slice(0, LONGEST_LOG);
}

/** Sends a mail from the manager. */
export function write(subject: string, body: string): void {
  const sender = hired()?.name ?? 'Management';
  sendMail('management', { sender, subject, body, time: `Game week ${state.week}` });
}
