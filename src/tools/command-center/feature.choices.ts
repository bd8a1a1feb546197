/*
 * Supplies two ideas for playing the command center, one through the form and one through words.
 * Each prepares a plan when asked, and keeps the prepared object for its tap, because both makers
 * do nothing unless they get the current one.
 */
import type { Ideas } from '../../../testing/choice';
import { chance, pick } from '../../core/chance';
import { mogulExecuteCommand, mogulPlanCommand, pending } from './command';
import { mogulCreateControlledBatch } from './create-batch';
import { guestPool } from './credits';
import { BATCH_FORMATS, type BatchFormat } from './formats.data';
import { beginPlan, mogulFormatChanged } from './plan';
import { form } from './record';

/**
 * The second names no number and no quality, so it is read as one Jazz song between 65 and 90,
 * with promotion.
 */
const ORDERS = ['3 songs, and an album', 'a jazz song, promoted', '6 rock songs, quality 40 to 60'] as const;

export const choices: Ideas = {
  'make a whole album at once': () => {
    beginPlan();
    mogulFormatChanged(pick(Object.keys(BATCH_FORMATS) as BatchFormat[])!);
    form.change({
      mode: chance(0.7) ? 'albums' : 'songs',
      promo: pick(['None', 'Organic', 'Major'] as const),
      credits: { ...form.value!.credits, collab: chance(0.3) ? guestPool().slice(-1) : [] },
    });
    // Taken after the changes above, so that it is the form the batch will compare with.
    const shown = form.value!;
    return { on: shown.type, isOnce: true, tap: () => mogulCreateControlledBatch(shown) };
  },
  'order music in words': () => {
    mogulPlanCommand(pick(ORDERS));
    const shown = pending.value!;
    return { isOnce: true, tap: () => mogulExecuteCommand(shown) };
  },
};
