import { canPay } from '../../common/price';
import { open } from '../../core/page';
import { whyNot } from '../../core/refusal';
import { state } from '../../core/state';
import type { Invitation } from '../../shell/features';
import { SHELVED_BELOW } from '../../sim/week/label-and-tax';
import { checkPress, pressPrice } from './services';

/** Some weeks before it comes to that: the label forgets half a point of goodwill in each. */
const SOON = SHELVED_BELOW + 2;

/** A label that hides the artist's music, or is about to. Its press office can bring the two together again. */
export function lostInterest(): Invitation | undefined {
  const { signed, relationship, name } = state.label;
  if (!signed || relationship >= SOON) return undefined;
  const isShelved = relationship < SHELVED_BELOW;
  const isHelped = !whyNot(() => checkPress('crisis')) && canPay(pressPrice('crisis'));
  return {
    call: isShelved ? 'You are shelved' : 'Losing interest',
    advice: isHelped
      ? {
          name: 'Make up with your label',
          why: isShelved
            ? `${name} hides your music: fewer people become fans. Crisis management helps.`
            : `${name} is about to shelve you. Crisis management helps.`,
          go: () => open('openLabelPRService'),
        }
      : undefined,
  };
}
