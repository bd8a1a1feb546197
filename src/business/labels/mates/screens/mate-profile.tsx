/*
 * Shows one label mate, found by their place on the roster, together with four things the player
 * can do to or with them. The relationship is read once and gives the figure, the bar and the
 * colour. Collab, praise, beef and the way back to the roster run through `answering`, while a
 * gift closes the modal by itself.
 */
import { whyNotPay } from '../../../../common/price';
import { formatCompact } from '../../../../core/format';
import { open } from '../../../../core/page';
import { state } from '../../../../core/state';
import { closeModal } from '../../../../shell/overlays/modal';
import { ActionTiles } from '../../../../ui/action-tiles';
import { Cover } from '../../../../ui/cover';
import { PlainButton } from '../../../../ui/plain-button';
import { ProgressBar } from '../../../../ui/progress-bar';
import { pictureOf, stockPictureAt } from '../../mate-pictures';
import { answering } from '../../screens/pieces';
import { bandOf, relationWith } from '../../standing';
import { giftPrice, praiseMate, sendLabelMateGift, startBeefWithMate } from '../befriend';

/** The page of a label mate, with what the player can do. */
export function MateProfile({ place }: { place: number }) {
  const mate = state.label.mates[place];
  // A place without a mate shows nothing. The check has to come before the fields of the mate are
  // read.
  if (!mate) return null;
  const { name, buzz, genre = 'Various' } = mate;
  // Rounded before the band is chosen, so that the colour fits the number on the page: 69.6 is
  // shown as 70 and gets the band of 70.
  const relation = Math.round(relationWith(mate));
  const band = bandOf('mate', relation);
  // The tile's text and its obstacle share this price. The other amounts in the tiles, such as +15
  // or −40, are fixed text, so a change to those effects has to be made here as well.
  const gift = giftPrice();
  return (
    <>
      <div class="flex items-center gap-4 large-text:flex-wrap">
        <Cover src={pictureOf(mate, place)} instead={stockPictureAt(place)} size={112} radius={18} />
        <div class="min-w-0 flex-1 large-text:basis-[55%]">
          <p dir="auto" class="title break-words text-ink">
            {name}
          </p>
          <p class="small mt-0.5">
            {formatCompact(buzz)} buzz · {genre}
          </p>
          <p class="mt-3 mb-1.5 flex justify-between gap-x-2 font-[620] large-text:flex-wrap text-[13px]">
            <span>Relationship</span>
            <span style={{ color: band.colour }}>{relation}/100</span>
          </p>
          <ProgressBar value={relation / 100} colour={band.colour} />
        </div>
      </div>
      <div class="mt-4 text-ink">
        <ActionTiles
          actions={[
            {
              icon: 'handshake',
              name: 'Request Collab',
              line: 'A song or an album together',
              run: answering(() => open('openLabelCollab')),
            },
            {
              icon: 'heart',
              name: 'Praise on Socials',
              line: 'Relationship +15',
              run: answering(() => praiseMate(place)),
            },
            {
              icon: 'fire',
              name: 'Start Beef',
              line: 'Buzz +50, relationship −40',
              run: answering(() => startBeefWithMate(place)),
            },
            {
              icon: 'gift',
              name: 'Send Gift (+Rel)',
              line: `$${formatCompact(gift.cash)} · relationship +12`,
              obstacle: whyNotPay(gift),
              // The gift goes first: if sending it throws, the modal stays open.
              run: () => {
                sendLabelMateGift(place);
                closeModal();
              },
            },
          ]}
        />
        <div class="mt-3">
          <PlainButton onClick={answering(() => open('openLabelRosterPanel'))}>Back to Roster</PlainButton>
        </div>
      </div>
    </>
  );
}
