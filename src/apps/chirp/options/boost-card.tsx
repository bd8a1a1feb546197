import { formatNumber } from '../../../core/format';
import type { ChirpPost } from '../../../core/record/chirp';
import { closeModal } from '../../../shell/overlays/modal';
import { MainButton } from '../../../ui/main-button';
import { getChirpPostById } from '../find-post';
import { BOOST_PRICE, confirmChirpPostBoost, whyNoBoost } from './boost';

export function BoostCard({ id }: { id: ChirpPost['id'] }) {
  const post = getChirpPostById(id);
  if (!post) return null;
  const obstacle = whyNoBoost(post);
  const boost = () => {
    closeModal();
    confirmChirpPostBoost(id);
  };
  return (
    <div class="flex flex-col gap-4">
      <p>
        Reach more Chirp users this game week. Boosting affects post views and engagement, not song streams.
      </p>
      <p class="title text-ink">Cost: ${formatNumber(BOOST_PRICE)}</p>
      <MainButton disabled={obstacle !== null} onClick={boost}>
        {obstacle ?? 'Boost post'}
      </MainButton>
    </div>
  );
}
