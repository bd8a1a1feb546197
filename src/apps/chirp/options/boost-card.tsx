/*
 * Offers a paid boost for one post, or tells why it can't be had now. The reason comes from
 * `whyNoBoost` and takes the place of the button.
 */
import { inDollars } from '../../../common/price';
import type { ChirpPost } from '../../../core/record/chirp';
import { closeModal } from '../../../shell/overlays/modal';
import { getChirpPostById } from '../find-post';
import offer from '../pieces/offer.module.css';
import { PillButton } from '../pieces/pill-button';
import { BOOST, confirmChirpPostBoost, whyNoBoost } from './boost';

export function BoostCard({ id }: { id: ChirpPost['id'] }) {
  const post = getChirpPostById(id);
  if (!post) return null;
  const obstacle = whyNoBoost(post);
  // Passes the id, not the post, because `confirmChirpPostBoost` looks the post up and checks for
  // obstacles again before it takes any money.
  const boost = () => {
    closeModal();
    confirmChirpPostBoost(id);
  };
  return (
    <div class={offer.offer}>
      <p>
        Reach more Chirp users this game week. Boosting affects post views and engagement, not song streams.
      </p>
      <h3>Cost: {inDollars(BOOST)}</h3>
      {obstacle ? (
        <p class={offer.obstacle}>{obstacle}</p>
      ) : (
        <PillButton onClick={boost}>Boost post</PillButton>
      )}
    </div>
  );
}
