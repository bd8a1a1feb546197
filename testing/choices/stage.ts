import { chance, pick } from '../../src/core/chance';
import { state } from '../../src/core/state';
import { fesConfirmDecline, fesSubmit } from '../../src/live/festivals/apply';
import { fesYear } from '../../src/live/festivals/calendar';
import type { Ideas } from './choice';

const openWindow = () =>
  pick(state.fes.entries.filter(({ status, year }) => status === 'open' && year === fesYear()));

export const onStage: Ideas = {
  'apply to a festival': () => {
    const entry = openWindow();
    return entry && { on: entry.fid, isOnce: true, tap: () => fesSubmit(entry.fid) };
  },
  'turn a festival down': () => {
    const entry = chance(0.2) && openWindow();
    return entry && { on: entry.fid, isOnce: true, tap: () => fesConfirmDecline(entry.fid) };
  },
};
