import { Refusal } from '../../src/core/refusal';
import { state } from '../../src/core/state';
import { careerMemory } from '../../src/core/this-career';

/** How many cards this career has drawn. */
export const readings = careerMemory(() => 0);

export function Reading({ price }: { price: number }) {
  const complain = () => {
    throw new Refusal('No Refunds', `The $${price} are gone.`);
  };
  return (
    <>
      <p>
        Card {readings.value}: you have ${state.cash} left.
      </p>
      <button type="button" onClick={complain}>
        Complain
      </button>
    </>
  );
}
