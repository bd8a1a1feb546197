import { state } from '../core/state';
import { type Payment, receive } from './price';

/**
 * Pays for an evening on a stage. It is settled there and then, after everybody else's share; the next review of a week
 * counts it, and tells `news` of it where there is some.
 */
export function payForStage(payment: Payment & { cash: number }, news?: string): void {
  receive(payment);
  state.stageIncome += payment.cash;
  if (news) state.stageNights = [...state.stageNights, { place: payment.of ?? '', news }];
}
