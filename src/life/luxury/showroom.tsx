import { WEEKS_A_YEAR } from '../../core/calendar';
import { state } from '../../core/state';
import { confirmSheet } from '../../shell/overlays/question';
import { Growing } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { WideButton } from '../../ui/wide-button';
import { LUXURY_DB, type Model } from './catalogue.data';
import type { CATEGORIES } from './categories';
import { buyLuxuryAsset, dollars, owned } from './luxury';
import css from './luxury.module.css';
import { TierBadge } from './tier-badge';

/** All items of one kind that are for sale. */
export function Showroom({ category }: { category: (typeof CATEGORIES)[number] }) {
  const models = LUXURY_DB[category.type];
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
            <Piece key={model.id} model={model} category={category} />
          ))}
        </Growing>
      </ul>
    </>
  );
}

function Piece({ model, category }: { model: Model; category: (typeof CATEGORIES)[number] }) {
  const { id, name, price, upkeep, img } = model;
  const isMine = Boolean(owned(id));
  const shortage = price - state.cash;
  const isBeyond = !isMine && shortage > 0;
  return (
    <li class={css.piece}>
      <div class={`${css.stage} ${isBeyond ? css.beyond : ''}`}>
        <img
          src={img}
          alt=""
          loading="lazy"
          decoding="async"
          onError={({ currentTarget }) => {
            currentTarget.hidden = true;
          }}
        />
        <div class="absolute inset-x-3 top-3 z-1 flex flex-wrap items-start justify-between gap-2">
          <TierBadge price={price} />
          {isMine && (
            <span class={`${css.tier} ${css.icon}`}>
              <Icon name="star" /> OWNED
            </span>
          )}
          {isBeyond && (
            <p class={css.lock}>
              <b>
                <Icon name="lock" /> Locked
              </b>
              <span class="small block text-ink">+{dollars(shortage)} required</span>
            </p>
          )}
        </div>
      </div>
      <div class="relative z-1 -mt-5 px-4 pb-4">
        <div class="flex items-end justify-between gap-3">
          <h3 class="title min-w-0 text-balance">{name}</h3>
          <b class="figure shrink-0 text-[22px]">{dollars(price)}</b>
        </div>
        <p class="small mt-1.5 mb-4 flex flex-wrap justify-between gap-x-3">
          <span>
            <Icon name={category.icon} /> {category.name} · {dollars(WEEKS_A_YEAR * upkeep)}/yr upkeep
          </span>
          <span>{dollars(upkeep)}/wk</span>
        </p>
        <WideButton
          look={isMine || isBeyond ? 'bg-riser' : 'bg-ink text-night'}
          disabled={isMine || isBeyond}
          onClick={() => askToBuy(id, name, price)}
        >
          <Icon name={isMine ? 'check' : isBeyond ? 'lock' : 'bag-shopping'} />
          {isMine
            ? 'In Collection'
            : isBeyond
              ? `${dollars(shortage)} needed`
              : `Acquire · ${dollars(price)}`}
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
  confirmSheet(`It leaves you ${dollars(state.cash - price)}.`, buy, {
    title: `Buy the ${name}?`,
    yesLabel: `Buy · ${dollars(price)}`,
    noLabel: 'Not now',
  });
}
