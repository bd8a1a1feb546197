/*
 * Shows the pending offer as a paper contract and lets the player sign it, send it to the manager
 * or leave it for later. ContractPaper reads the offer and owns the signed flag; Sheet lays out
 * the terms and hands the flag and the callback on to Signatures. The main button and the
 * signature line share one sign function. Without an offer, or once the artist has a label, an
 * empty state takes the place of the paper.
 */
import { useState } from 'preact/hooks';
import { now } from '../../../core/clock';
import { formatNumber } from '../../../core/format';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { drawn, sentence } from '../../../i18n/sentence';
import { LABEL_SHARE_OF_SHOWS } from '../../../live/tours/tickets/settlement';
import { EmptyState } from '../../../ui/empty-state';
import { MainButton } from '../../../ui/main-button';
import { Page } from '../../../ui/page';
import { PlainButton } from '../../../ui/plain-button';
import { useLive } from '../../../ui/use-live';
import { labelWith, type Offer, tempDeal } from '../offer';
import { signContract } from '../sign';
import css from './paper.module.css';

/** The contract with its terms. The player can sign it. */
export function ContractPaper() {
  const offer = useLive(tempDeal);
  const [isSigned, setSigned] = useState(false);
  // The offer can be missing here, since the check for it comes only in the markup below. The
  // hooks above have to run on every render, so no early return may go before them.
  const label = labelWith(offer?.labelId);
  const sign = () => {
    // The flag is set after signContract returns, so an error in it leaves both ways to sign
    // enabled. Once set, the flag disables both, which keeps a second tap from signing twice.
    signContract();
    setSigned(true);
  };
  const askManager = () =>
    open('cvtManagerReviewLabelDeal', { offer, label: label ?? null, returnToPaper: true });
  return (
    <Page title="Contract Offer">
      {!offer || state.label.signed ? (
        <EmptyState icon="file-signature" title="There's nothing to sign." />
      ) : (
        <>
          <Sheet offer={offer} isSigned={isSigned} onSign={sign} />
          {state.ownedLabel && (
            <p class="small mt-4 text-gold">
              {sentence`They don't know that you own ${state.ownedLabel.name}. The longer you run it, the more likely they are to find out, and then they'll trust you less.`}
            </p>
          )}
          <div class="mt-4 grid gap-2">
            <MainButton disabled={isSigned} onClick={sign}>
              Accept Offer and Sign
            </MainButton>
            <PlainButton onClick={askManager}>Send to Manager</PlainButton>
            <PlainButton onClick={() => open('openLabelHub')}>Review Later (Close)</PlainButton>
          </div>
        </>
      )}
    </Page>
  );
}

interface SignatureProps {
  isSigned: boolean;
  onSign: () => void;
}

/**
 * The rest of the props, isSigned and onSign, pass through untouched to Signatures.
 */
function Sheet({ offer, ...signature }: SignatureProps & { offer: Offer }) {
  // ownsMasters and creativeControl are seen from the artist's side: true means that the artist
  // keeps the right. The row for tours is left out of a 360 Deal, where the row for other income
  // says that it is shared. The special provision appears only if the offer has a clause.
  const { name, advance, royalty, ownsMasters, creativeControl, dealType, clause, clauseNote } = offer;
  return (
    <article class={css.paper}>
      <header class="text-center">
        <h2>Recording Agreement</h2>
        <p class={css.caption}>
          Official Binding Document • {new Date(now()).toLocaleDateString(undefined, { dateStyle: 'short' })}
        </p>
      </header>
      <p>
        {sentence`This agreement is made between ${<b dir="auto">{state.name}</b>} (“Artist”) and ${<b dir="auto">{name}</b>} (“Company”).`}
      </p>
      <p>On signature the Company pays the Artist a non-returnable advance against royalties of</p>
      <p class={css.sum}>${formatNumber(advance)}</p>
      <p>During the term the Artist delivers:</p>
      <ul>
        {recordings(offer).map((line) => (
          <li key={line}>{line}</li>
        ))}
      </ul>
      <dl>
        <div>
          <dt>Royalty on all net receipts</dt>
          <dd>{royalty}%</dd>
        </div>
        <div>
          <dt>Masters</dt>
          <dd>{ownsMasters ? 'Retained by Artist' : 'Surrendered to Label'}</dd>
        </div>
        <div>
          <dt>Creative control</dt>
          <dd>{creativeControl ? 'Retained by Artist' : 'Subject to A&R Approval'}</dd>
        </div>
        {dealType !== '360 Deal' && (
          <div>
            <dt>Tours</dt>
            <dd>{sentence`Label takes ${100 * LABEL_SHARE_OF_SHOWS}%`}</dd>
          </div>
        )}
        <div>
          <dt>Other income</dt>
          <dd>{dealType === '360 Deal' ? 'Shared under a 360 Deal' : 'Retained by Artist'}</dd>
        </div>
      </dl>
      {clause && (
        <>
          <p>This agreement further includes the following special provision:</p>
          <p class={css.clause}>
            <b>{clause}</b> — {clauseNote}
          </p>
        </>
      )}
      <Signatures label={name} {...signature} />
      <span class={`sign ${css.seal}`} aria-hidden="true">
        Official
        <br />
        Seal
      </span>
    </article>
  );
}

/**
 * Each line also serves as the key of its list item, so the extras must differ from each other and
 * from the four fixed lines. A count of zero still gets its line, such as “0 EP(s)”.
 */
const recordings = ({ singles, albums, eps, videos, extras }: Offer): string[] => [
  `${singles} Single(s)`,
  `${albums} Studio Album(s)`,
  `${eps} EP(s)`,
  `${videos} Music Video(s)`,
  ...extras,
];

/**
 * The artist's side is a real button, so it can be reached by keyboard. Signing disables it and
 * swaps “Tap to Sign” for the artist's name, in the same handwriting class as the label's
 * representative.
 */
function Signatures({ label, isSigned, onSign }: SignatureProps & { label: string }) {
  return (
    <div class={css.signatures}>
      <div>
        <span class={css.hand}>{drawn`${label} Rep.`}</span>
        <small>Signed for Label</small>
      </div>
      <button
        type="button"
        id="player-sig-line"
        disabled={isSigned}
        class={isSigned ? css.signed : ''}
        onClick={onSign}
      >
        <span id="player-sig-text" class={isSigned ? css.hand : css.blank}>
          {isSigned ? state.name : 'Tap to Sign'}
        </span>
        <small>Artist Signature</small>
      </button>
    </div>
  );
}
