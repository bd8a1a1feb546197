/*
 * Draws an offer for an album: its cover in one of four styles, a heading, a text, optional facts
 * and the buttons. It holds no state and changes nothing in the career itself. The price only
 * decides whether the main button has an obstacle, and accepting closes the modal before control
 * passes to the caller.
 */
import type { ComponentChildren } from 'preact';
import { type Price, whyNotPay } from '../../common/price';
import type { Project } from '../../core/record/project';
import { closeModal } from '../../shell/overlays/modal';
import { Cover } from '../../ui/cover';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import css from './editions.module.css';

interface AlbumOfferProps {
  album: Project;
  /** How the cover is drawn. */
  art: 'stack' | 'disc' | 'party' | 'film';
  /** Stands above the heading. */
  sign: ComponentChildren;
  heading: string;
  /**
   * Placed inside a paragraph, so it should hold text or inline elements only.
   */
  children: ComponentChildren;
  /**
   * Without it no list is drawn. An empty array still draws an empty list.
   */
  facts?: readonly OfferFact[];
  /**
   * Only passed to whyNotPay for the button. Taking the money is left to onAccept.
   */
  price: Price;
  accept: string;
  /**
   * Cancel is shown only when this is set.
   */
  canCancel?: boolean;
  /**
   * Runs after the modal has closed, so it may open another one.
   */
  onAccept: () => void;
}

interface OfferFact {
  mark?: string;
  /**
   * Also the key of the row, so it must be unique within the list.
   */
  name: string;
  value?: string;
}

/** Offers something that can be made from an album, with its cover and the price. */
export function AlbumOffer(props: AlbumOfferProps) {
  const { album, art, sign, heading, children, facts, price, accept, canCancel, onAccept } = props;
  const answer = () => {
    // Close the offer first, so that a second tap can't accept it again.
    closeModal();
    onAccept();
  };
  return (
    <div class="flex flex-col items-center text-center">
      <div class={css.stage}>
        {album.coverArt && <img src={album.coverArt} alt="" class={`${css.glow} picture-glow`} />}
        <div class={css[art]}>
          {art === 'disc' && <span class={`vinyl ${css.record}`} />}
          <Cover src={album.coverArt} size="100%" radius={10} class="relative" />
        </div>
      </div>
      <p class="mt-4 text-[34px] leading-none">{sign}</p>
      <h3 class="title mt-3 text-ink">{heading}</h3>
      <p class="mt-1.5 max-w-full text-balance break-words">{children}</p>
      {facts && (
        <ul class={css.facts}>
          {facts.map(({ mark, name, value }) => (
            <li key={name}>
              {mark && <span class="w-6 text-center">{mark}</span>}
              <span class="min-w-0 flex-[1_1_7em]">{name}</span>
              {value && <span class="figure ms-auto text-ink">{value}</span>}
            </li>
          ))}
        </ul>
      )}
      <div class={css.answers}>
        {canCancel && <PlainButton onClick={closeModal}>Cancel</PlainButton>}
        <MainButton obstacle={whyNotPay(price)} onClick={answer}>
          {accept}
        </MainButton>
      </div>
    </div>
  );
}
