/*
 * Brings the manager's part of a loaded career into the form that the other code relies on,
 * changing `state.management` in place. The order counts. Unusable rows go first, because
 * `expireTasks` reads each task's status and would fail on a missing one. Older terms are
 * converted next, so that the checks of modes and numbers also cover what the conversion wrote.
 */
import { readNumber, within } from '../../core/numbers';
import { state } from '../../core/state';
import { expireTasks } from './manager';
import { MANAGER_CATEGORIES, type ManagerMode, type ManagerRecord, managerDefaults } from './record';

const MODES: readonly unknown[] = ['off', 'ask', 'auto'] satisfies ManagerMode[];

/** Fields from older versions. */
interface OlderRecord extends Omit<ManagerRecord, 'modes'> {
  modes: Record<string, unknown>;
  bookings?: { status?: string }[];
}

/** Repairs the manager's data after a career was loaded. */
export function repairManagement(): void {
  const record = state.management as OlderRecord;
  record.tasks = record.tasks.filter((task) => MANAGER_CATEGORIES.includes(task?.category));
  record.activity = record.activity.filter((entry) => typeof entry?.text === 'string');
  // A fresh record has no version either and takes this path too. Without a `managerId` it isn't
  // paused.
  if (record.version !== 2) endOlderTerms(record);
  for (const category of MANAGER_CATEGORIES) {
    if (!MODES.includes(record.modes[category])) record.modes[category] = 'ask';
  }
  proveFigures(record, managerDefaults());
  proveFigures(record.results, managerDefaults().results);
  record.morale = within(0, record.morale, 100);
}

/** Managers hired under older terms don't work, and cost nothing, until the player has agreed to the new ones. */
function endOlderTerms(record: OlderRecord): void {
  if (record.managerId) Object.assign(record, { needsContract: true, paused: true });
  record.modes.chirp = record.modes.social ?? 'ask';
  delete record.modes.social;
  delete record.modes.concerts;
  expireTasks();
  const reserved = (record.bookings ?? []).filter(({ status }) => status === 'reserved');
  // Changes the bookings in place; they stay in the record as cancelled.
  for (const booking of reserved) booking.status = 'cancelled';
  if (reserved.length > 0) {
    const text =
      'Old unpaid concert reservations retired. Management now focuses on releases; no cash was deducted or refunded.';
    record.activity.unshift({ week: state.week, text });
  }
  Object.assign(record, { morale: 80, version: 2, lastWeek: null });
}

function proveFigures(record: object, defaults: object): void {
  for (const [field, fallback] of Object.entries(defaults)) {
    // Skips texts, lists and fields that start as null, such as `lastWeek`, where null has a
    // meaning of its own.
    if (typeof fallback !== 'number') continue;
    const figures = record as Record<string, unknown>;
    figures[field] = readNumber(figures[field]) ?? 0;
  }
}
