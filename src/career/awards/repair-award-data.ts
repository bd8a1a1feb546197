import { notBuilt } from '../../core/not-built';

/** Completes the award records of an older career: entries, history, seasons. */
export const repairAwardSaveData = notBuilt('repairAwardSaveData');
