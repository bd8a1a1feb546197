import { state } from '../core/state';
import type { Payment } from './price';
import { receive } from './price';

/** Pays for a show. The next weekly review mentions `news`, if there is any. */
export function payForStage(payment: Payment & { cash: number }, news?: string): void {
  receive(payment);
  if (news) state.stageNights = [...state.stageNights, { place: payment.of ?? '', news }];
}
