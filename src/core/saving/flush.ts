import { NO_CAREER } from '../record/identity';
import { state } from '../state';
import { changesMade, isStoredSince, markChanged } from './changes';
import { everythingWritten, performActualSave } from './checkpoint';
import { settleSaveRequest } from './save-game';
import { session } from './session';

let latest: { change: number; answer: Promise<boolean> } | undefined;

/**
 * Brings the running career to durable storage at once. True only when all of it is there: whoever gets false stays
 * where they are. Hiding, closing and the native shell report the same exit and share one answer, but a change made
 * since is saved anew.
 */
export function flushSaveNow(): Promise<boolean> {
  if (latest?.change === changesMade()) return latest.answer;
  if (!state.name || state.name === NO_CAREER || session.isDeleting) return Promise.resolve(false);

  // Timers and the week change the career without asking for a save.
  const change = markChanged();
  const answer = flush(change).finally(() => {
    if (latest?.answer === answer) latest = undefined;
  });
  latest = { change, answer };
  return answer;
}

async function flush(change: number): Promise<boolean> {
  try {
    settleSaveRequest();
    performActualSave({ lifecycle: true });
    return (await everythingWritten()) && isStoredSince(change);
  } catch (error) {
    console.error('[SaveSystem] flush failed', error);
    return false;
  }
}
