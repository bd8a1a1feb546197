import { canPay } from '../../common/price';
import { open } from '../../core/page';
import { whyNot } from '../../core/refusal';
import { state } from '../../core/state';
import type { Invitation } from '../../shell/features';
import { SHELVED_BELOW } from '../../sim/week/label-and-tax';
import { newOffers } from './new-offers';
import { _getLabelObligationCount } from './obligations';
import { hasOfferLapsed } from './renewal';
import { checkPress, pressPrice } from './services';

/** The reason for a meeting with the player's label. For unsigned players, with labels that want to sign them. */
export function invitesToTalk(): Invitation | undefined {
  if (!state.label.signed) return newOffers();
  const isToDecide = _getLabelObligationCount() === 0 && !hasOfferLapsed();
  return isToDecide ? contractFulfilled() : lostInterest();
}

/** A fulfilled contract goes on until the player renews or leaves, and the label keeps its share meanwhile. */
function contractFulfilled(): Invitation {
  const { name, royaltyRate } = state.label;
  return {
    call: 'Contract fulfilled',
    advice: {
      name: 'Decide on your contract',
      why: `You've delivered everything you owed ${name}, and they still keep ${100 - royaltyRate}% of your music. Stay or go?`,
      go: () => open('openContractObligations'),
    },
  };
}

/** Warns a few weeks early, because the relationship drops by half a point a week. */
const SOON = SHELVED_BELOW + 2;

/** The label has stopped promoting the artist, or will do so soon. Its press office can help. */
function lostInterest(): Invitation | undefined {
  const { relationship, name } = state.label;
  if (relationship >= SOON) return undefined;
  const isShelved = relationship < SHELVED_BELOW;
  const isHelped = !whyNot(() => checkPress('crisis')) && canPay(pressPrice('crisis'));
  return {
    call: isShelved ? 'You are shelved' : 'Losing interest',
    advice: isHelped
      ? {
          name: 'Make up with your label',
          why: isShelved
            ? `${name} is holding your music back, so fewer people become fans. Crisis management helps.`
            : `${name} is about to shelve you. Crisis management helps.`,
          go: () => open('openLabelPRService'),
        }
      : undefined,
  };
}
