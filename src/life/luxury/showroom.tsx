/*
 * Draws the shop page for one category of luxury goods, with a header that counts the listings and
 * a card for each model. Every card looks up ownership and cash while it is drawn and settles on
 * one of three conditions: owned, affordable or locked. That choice decides the badge, the lock
 * over the picture, and the look, icon and text of the button. Buying passes the model's id to
 * `buyLuxuryAsset`.
 */
import { WEEKS_A_YEAR } from '../../core/calendar';
import { formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { About } from '../../ui/about';
import { Growing } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { WideButton } from '../../ui/wide-button';
import { LUXURY_DB, type Model } from './catalogue.data';
import type { CATEGORIES } from './categories';
import { buyLuxuryAsset, owned } from './luxury';
import css from './luxury.module.css';
import { TierBadge } from './tier-badge';

type Category = (typeof CATEGORIES)[number];

/** All items of one kind that are for sale. */
export function Showroom({ category }: { category: Category }) {
  const models = LUXURY_DB[category.type];
  // Owned models stay in the list, so `models.length` counts them as well. With 8 models of which
  // 2 are owned, the header says 8 listings and 2 owned.
  const mine = models.filter(({ id }) => owned(id)).length;
  return (
    <>
      <header class="mt-3 mb-4 flex items-end justify-between gap-3">
        <div class="min-w-0">
          <h2 class="title text-[26px]">
            <Icon name={category.icon} class="me-2 text-[20px]" />
            {category.name}
          </h2>
          <p class="small mt-1">{category.line}</p>
        </div>
        <p class="small shrink-0 text-right">
          {models.length} listings
          {mine > 0 && <b class="block text-gold">{mine} owned</b>}
        </p>
      </header>
      <ul class="grid gap-4">
        <Growing onePhone={3}>
          {models.map((model) => (
            <Piece key={model.id} model={model} category={category} />
          ))}
        </Growing>
      </ul>
    </>
  );
}

interface PieceProps {
  model: Model;
  category: Category;
}

function Piece({ model, category }: PieceProps) {
  const { id, name, price, upkeep, img } = model;
  const isMine = Boolean(owned(id));
  // Cash equal to the price is enough. Ownership is tested first, so a model the player has is
  // neither buyable nor locked, whatever the cash.
  const canBuy = !isMine && state.cash >= price;
  const isLocked = !isMine && !canBuy;
  // Worked out for each card but shown only on locked ones, where it is above zero: a price of
  // 1,000 with 300 in cash leaves 700. On other cards it may be negative.
  const shortage = formatMoney(price - state.cash);
  return (
    <li class={css.piece}>
      <div class={`${css.stage} ${isLocked ? css.locked : ''}`}>
        <img
          src={img}
          alt=""
          loading="lazy"
          decoding="async"
          onError={({ currentTarget }) => {
            // A picture that fails to load is hidden, and the badges and lock on the stage stay
            // visible.
            currentTarget.hidden = true;
          }}
        />
        <p class={css.badges}>
          <TierBadge price={price} />
          {isMine && (
            <span class={css.owned}>
              <Icon name="star" /> OWNED
            </span>
          )}
        </p>
        {isLocked && (
          <p class={css.lock}>
            <Icon name="lock" class="text-[22px]" />
            <b>Locked</b>
            <span>+{shortage} required</span>
          </p>
        )}
      </div>
      <div class="relative z-1 -mt-5 px-4 pb-4">
        <p class="flex items-baseline justify-between gap-3">
          <b class="figure shrink-0 text-[22px]">{formatMoney(price)}</b>
          <span class="small">{formatMoney(upkeep)} a week</span>
        </p>
        <h3 class="title mt-2 text-balance">{name}</h3>
        <p class="small mt-1.5 mb-4 flex flex-wrap justify-between gap-x-2.5 gap-y-1">
          <span>
            <Icon name={category.icon} /> {category.name}
          </span>
          <span>{formatMoney(WEEKS_A_YEAR * upkeep)}/yr upkeep</span>
        </p>
        <WideButton
          look={canBuy ? 'bg-ink text-night' : 'bg-riser'}
          disabled={!canBuy}
          onClick={() => buyLuxuryAsset(id)}
        >
          <Icon name={isMine ? 'check' : canBuy ? 'bag-shopping' : 'lock'} class="me-2" />
          {isMine ? 'In Collection' : canBuy ? `Acquire · ${formatMoney(price)}` : `${shortage} needed`}
          <About>{name}</About>
        </WideButton>
      </div>
    </li>
  );
}
