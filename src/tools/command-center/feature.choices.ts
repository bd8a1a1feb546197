import type { Ideas } from '../../../testing/choice';
import { chance, pick } from '../../core/chance';
import { mogulExecuteCommand, mogulPlanCommand, pending } from './command';
import { mogulCreateControlledBatch } from './create-batch';
import { guestPool } from './credits';
import { BATCH_FORMATS, type BatchFormat } from './formats.data';
import { beginPlan, changePlan, plan, priceOf } from './plan';

const ORDERS = ['3 songs, and an album', 'a jazz song, promoted', '6 rock songs, quality 40 to 60'] as const;

export const choices: Ideas = {
  'make a whole album at once': () => {
    beginPlan();
    const collab = chance(0.3) ? guestPool().slice(-1) : [];
    changePlan({
      mode: chance(0.7) ? 'albums' : 'songs',
      type: pick(Object.keys(BATCH_FORMATS) as BatchFormat[]),
      credits: { ...plan.value!.credits, collab: collab.map(({ name }) => name) },
    });
    const shown = plan.value!;
    return {
      on: shown.type,
      price: priceOf(shown),
      isOnce: true,
      tap: () => mogulCreateControlledBatch(shown),
    };
  },
  'order music in words': () => {
    mogulPlanCommand(pick(ORDERS));
    const shown = pending.value!;
    return { isOnce: true, tap: () => mogulExecuteCommand(shown) };
  },
};
