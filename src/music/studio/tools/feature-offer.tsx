/*
 * Lets the player ask an artist for a feature and shows the answer after a short wait. A tap in
 * the list closes it and shows a toast; the reply follows through `laterInSession`, so it never
 * appears once the player has left the studio or begun another song. Asking costs nothing and
 * changes nothing in the session. Only "Lock In" hands the guest and the price to
 * `addCollabToSession`.
 */
import type { ComponentChildren } from 'preact';
import { useMemo } from 'preact/hooks';
import { formatCompact, formatMoney } from '../../../core/format';
import { showToast } from '../../../core/page';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { MainButton } from '../../../ui/main-button';
import { SheetRow } from '../../../ui/sheet-row';
import { buildFullCollabPool, type CollabCandidate } from '../../../world/artists/collab-pool';
import { addCollabToSession } from '../collabs/collab-talks';
import { laterInSession } from '../session';

type Offer = Pick<CollabCandidate, 'name' | 'price' | 'requiredBuzz'>;

const THINKING = 1_500;

export const openCollabMenu = (): void => showModal('Find a Feature', FindFeature);

/** A quick way to a guest: whoever can be paid and finds the player known enough says yes. */
function FindFeature() {
  // The empty list of dependencies keeps one pool for as long as the list is open, so the artists
  // can't change between two renders.
  const pool = useMemo(buildFullCollabPool, []);
  return (
    <>
      <p>Tap an artist to reach out. They might decline if you aren't popular enough.</p>
      <div class="mt-2">
        {pool.map((artist) => (
          <SheetRow
            key={artist.origName}
            value={<bdi>{artist.name}</bdi>}
            line={sentence`Req: ${artist.requiredBuzz} Buzz`}
            trailing={formatMoney(artist.price)}
            onClick={() => negotiateCollab(artist)}
          />
        ))}
      </div>
    </>
  );
}

function negotiateCollab(offer: Offer): void {
  closeModal();
  showToast('Contacting...', sentence`Reaching out to ${offer.name}'s management...`, 'info');
  // `replyTo` runs inside the callback, so the buzz and cash at the time of the answer count, not
  // those at the tap.
  laterInSession(THINKING, () => showModal(replyTo(offer), Reply, { offer }));
}

/** Fame counts before money. */
export function replyTo({ price, requiredBuzz }: Offer): string {
  // Reaching a limit exactly is enough. With 40 buzz required and a price of 7,000, a player with
  // 39 is declined however rich, and one with 40 and 7,000 in cash is accepted.
  if (state.buzz < requiredBuzz) return 'Offer Declined ❌';
  return state.cash < price ? 'Insufficient Funds 💸' : 'Offer Accepted! ✅';
}

function Reply({ offer }: { offer: Offer }) {
  const { name, price, requiredBuzz } = offer;
  // Repeats the checks of `replyTo` in the same order, because the modal receives only the offer
  // and not the outcome. Change both together, or the title and the text beneath it could
  // disagree.
  if (state.buzz < requiredBuzz)
    return (
      <Card sign="😒" title={sentence`${name} passed.`}>
        “Who is this? Tell them to get their buzz up first.”
      </Card>
    );
  if (state.cash < price)
    return (
      <Card
        title={sentence`You can't afford ${name}'s verse.`}
      >{sentence`Cost: $${formatCompact(price)}`}</Card>
    );
  const lockIn = () => {
    closeModal();
    addCollabToSession(name, price);
  };
  return (
    <>
      <Card sign="🤝" title={sentence`${name} is down!`}>
        They are ready to record immediately.
      </Card>
      <MainButton onClick={lockIn}>Lock In</MainButton>
    </>
  );
}

interface CardProps {
  sign?: string;
  title: ComponentChildren;
  children: ComponentChildren;
}

const Card = ({ sign, title, children }: CardProps) => (
  <div class="pb-5 text-center">
    {sign && <p class="text-[56px] leading-tight">{sign}</p>}
    <p class="title mt-2 break-words text-ink">{title}</p>
    <p class="mt-1.5">{children}</p>
  </div>
);
