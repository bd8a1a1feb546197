/*
 * Shows a drawn card's name with the cash left, and a button that answers a complaint with a
 * refusal.
 */
import { inDollars } from '../../src/common/price';
import { formatMoney } from '../../src/core/format';
import { Refusal } from '../../src/core/refusal';
import { state } from '../../src/core/state';
import { sentence } from '../../src/i18n/sentence';
import { PlainButton } from '../../src/ui/plain-button';
import { type DrawnCard, READING } from './drawn-cards';

export function Reading({ card }: { card: DrawnCard }) {
  const complain = () => {
    // The throw leaves the click handler uncaught by this component, and nothing here gives money
    // back.
    throw new Refusal('No Refunds', sentence`The ${inDollars(READING)} are gone.`);
  };
  return (
    <>
      <p class="mb-4">{sentence`${card.name}: you have ${formatMoney(state.cash)} left.`}</p>
      <PlainButton onClick={complain}>Complain</PlainButton>
    </>
  );
}
