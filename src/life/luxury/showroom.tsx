import { formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { confirmSheet } from '../../shell/overlays/question';
import { Growing } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { WideButton } from '../../ui/wide-button';
import { LUXURY_DB, type Model } from './catalogue.data';
import type { CATEGORIES } from './categories';
import { buyLuxuryAsset, owned } from './luxury';
import css from './luxury.module.css';
import { TierBadge } from './tier-badge';

/** All items of one kind that are for sale, the cheapest first. */
export function Showroom({ category }: { category: (typeof CATEGORIES)[number] }) {
  const models = [...LUXURY_DB[category.type]].sort((one, other) => one.price - other.price);
  const mine = models.filter(({ id }) => owned(id)).length;
  return (
    <>
      <header class="mt-5 mb-4 flex items-end justify-between gap-3">
        <div class="min-w-0">
          <h2 class="title text-[26px]">{category.name}</h2>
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
            <Piece key={model.id} model={model} />
          ))}
        </Growing>
      </ul>
    </>
  );
}

/** The picture has nothing in front of it, and full light even if the price is far away. */
function Piece({ model }: { model: Model }) {
  const { id, name, price, upkeep, img } = model;
  const isMine = Boolean(owned(id));
  const canBuy = !isMine && state.cash >= price;
  return (
    <li class={css.piece}>
      <div class={css.stage}>
        <img
          src={img}
          alt=""
          loading="lazy"
          decoding="async"
          onError={({ currentTarget }) => {
            currentTarget.hidden = true;
          }}
        />
      </div>
      <div class="relative z-1 -mt-5 px-4 pb-4">
        <div class="flex items-end justify-between gap-3">
          <h3 class="title min-w-0 text-balance">{name}</h3>
          <b class="figure shrink-0 text-[22px]">{formatMoney(price)}</b>
        </div>
        <p class="small mt-1.5 mb-4 flex flex-wrap items-center gap-x-2.5 gap-y-1">
          <TierBadge price={price} />
          <span>{formatMoney(upkeep)} upkeep a week</span>
        </p>
        <WideButton
          look={canBuy ? 'bg-ink text-night' : 'bg-riser'}
          disabled={!canBuy}
          onClick={() => askToBuy(id, name, price)}
        >
          {isMine && <Icon name="check" />}
          {isMine
            ? 'In Collection'
            : canBuy
              ? `Acquire · ${formatMoney(price)}`
              : `${formatMoney(price - state.cash)} needed`}
        </WideButton>
      </div>
    </li>
  );
}

/** Asks before the player spends most of their money. */
function askToBuy(id: string, name: string, price: number): void {
  const buy = () => buyLuxuryAsset(id);
  if (price <= state.cash / 2) {
    buy();
    return;
  }
  confirmSheet(sentence`You'll have ${formatMoney(state.cash - price)} left.`, buy, {
    title: sentence`Buy the ${name}?`,
    yesLabel: `Buy · ${formatMoney(price)}`,
    noLabel: 'Not now',
  });
}
