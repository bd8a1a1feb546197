import { state } from '../../../core/state';
import { Offer } from '../pieces/offer';
import { Tick } from '../pieces/tick';
import { activateChirpBlue, BLUE_FEE } from './chirp-blue';

export const BlueOffer = () => (
  <Offer
    emblem={<Tick kind="blue" size={64} />}
    heading="Chirp Blue"
    line="Subscribe to Chirp Blue and get 20% more reach on every post and priority placement in search results. Billed at $500 per in-game week."
    terms={[
      ['Weekly cost', '$500/week'],
      ['Post reach boost', '+20%'],
      ['Priority placement', 'Included'],
    ]}
    action="Subscribe - $500/week"
    obstacle={state.cash < BLUE_FEE ? 'Need $500 to subscribe' : null}
    onAccept={activateChirpBlue}
  />
);
