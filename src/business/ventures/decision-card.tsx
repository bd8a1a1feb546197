/*
 * Draws the card on which the owner answers a lawsuit or a buyout offer. The decision's `what`
 * picks one of two layouts, and every button goes through `answer`, which closes the card and
 * calls the matching function from decisions. The sums come with the decision, so the figure on a
 * button is also the one handed on.
 */
import { formatMoney } from '../../core/format';
import { sentence } from '../../i18n/sentence';
import { closeModal } from '../../shell/overlays/modal';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { investTab } from '../exchange/invest-tab';
import { acceptBuyout, type Decision, declineBuyout, fightLawsuit, settleLawsuit } from './decisions';

/**
 * Set on the wrapper of the lawsuit's buttons, which inherit these custom properties. The buyout's
 * wrapper goes without them.
 */
const AMBER = { '--button': '#f5b83d', '--on-button': '#1d1303', '--button-glow': 'none' };

/** Something that only the owner can decide. */
export function DecisionCard({ decision }: { decision: Decision }) {
  // Builds a click handler. The card closes first, so a toast from the act comes after it.
  const answer = (act: () => void) => () => {
    closeModal();
    act();
  };
  const { business } = decision;
  if (decision.what === 'lawsuit') {
    const { settlement, loss } = decision;
    return (
      <div class="text-center">
        <span class="mx-auto my-3 grid size-16 place-items-center rounded-full bg-riser text-[28px] text-gold">
          <Icon name="gavel" />
        </span>
        <p class="mb-4 break-words">
          {sentence`${<bdi>{business.name}</bdi>} is being sued. You can settle now for ${<b class="text-ink">{formatMoney(settlement)}</b>}, or fight it in court — win and pay nothing, lose and it costs ${<b class="text-ink">{formatMoney(loss)}</b>}.`}
        </p>
        <div class="rests-first flex flex-col gap-2" style={AMBER}>
          <MainButton onClick={answer(() => settleLawsuit(business, settlement))}>
            Settle ({formatMoney(settlement)})
          </MainButton>
          <PlainButton onClick={answer(() => fightLawsuit(business, loss))}>Fight it</PlainButton>
        </div>
      </div>
    );
  }
  // The lawsuit has returned above, so the type is narrowed to a buyout and `offer` exists.
  const { offer } = decision;
  // The tab is set too, or the investments could still stand on the stocks after the sale.
  const sell = answer(() => {
    acceptBuyout(business, offer);
    investTab.set('businesses');
  });
  return (
    <div class="text-center">
      <Icon name="handshake" class="my-2 text-[34px] text-gold" />
      <p class="mb-4 break-words">
        {sentence`An investor wants to buy ${<bdi>{business.name}</bdi>} for ${<b class="text-ink">{formatMoney(offer)}</b>} — well above what you paid. Sell now and bank the cash (plus its ${formatMoney(Math.floor(business.balance))} balance), or keep building?`}
      </p>
      <div class="rests-first flex flex-col gap-2">
        <MainButton onClick={sell}>Sell ({formatMoney(offer)})</MainButton>
        <PlainButton onClick={answer(declineBuyout)}>Keep it</PlainButton>
      </div>
    </div>
  );
}
