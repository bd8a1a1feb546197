/*
 * Presents the subscription with its price and terms. Every amount shown comes from `BLUE`, the
 * same price that `activateChirpBlue` charges; if the player can't pay it, the offer names the
 * obstacle.
 */
import { canPay, inDollars } from '../../../common/price';
import { Offer } from '../pieces/offer';
import { Tick } from '../pieces/tick';
import { activateChirpBlue, BLUE } from './chirp-blue';

export const BlueOffer = () => (
  <Offer
    emblem={<Tick kind="blue" size={64} />}
    heading="Chirp Blue"
    line={`Subscribe to Chirp Blue and get 20% more reach on every post and priority placement in search results. Billed at ${inDollars(BLUE)} per in-game week.`}
    terms={[
      ['Weekly cost', `${inDollars(BLUE)}/week`],
      ['Post reach boost', '+20%'],
      ['Priority placement', 'Included'],
    ]}
    action={`Subscribe - ${inDollars(BLUE)}/week`}
    obstacle={canPay(BLUE) ? null : `Need ${inDollars(BLUE)} to subscribe`}
    onAccept={activateChirpBlue}
  />
);
