import { inDollars } from '../../src/common/price';
import { formatMoney } from '../../src/core/format';
import { Refusal } from '../../src/core/refusal';
import { state } from '../../src/core/state';
import { type DrawnCard, READING } from './drawn-cards';

export function Reading({ card }: { card: DrawnCard }) {
  const complain = () => {
    throw new Refusal('No Refunds', `The ${inDollars(READING)} are gone.`);
  };
  return (
    <>
      <p>
        {card.name}: you have {formatMoney(state.cash)} left.
      </p>
      <button type="button" onClick={complain}>
        Complain
      </button>
    </>
  );
}
