/*
 * Lists what an album costs and sets the total against the player's cash. CostLines takes the
 * single amounts from productionCosts but the total from productionPrice, the same price that is
 * charged on creation. Account and Line are exported, so other lists of costs can have the same
 * look.
 */
import type { ComponentChildren } from 'preact';
import { canPay, inDollars, type Price } from '../../common/price';
import { formatBeside, formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { productionCosts, productionPrice } from './costs';
import type { ProjectDraft } from './draft';

export function CostLines({ album }: { album: ProjectDraft }) {
  const { base, budget, marketing, fee, distribution } = productionCosts(album);
  // Amounts of 0 are left out when these are drawn. Base production is not among them because it
  // is shown in any case.
  const lines: [name: string, dollars: number][] = [
    ['Recording Budget', budget],
    ['Promo campaign', marketing],
    ['Distributor Fee', fee],
    ['Distribution', distribution],
  ];
  return (
    <Account price={productionPrice(album)}>
      <Line name="Base production" amount={inDollars({ cash: base })} />
      {lines.map(
        ([name, dollars]) => dollars > 0 && <Line key={name} name={name} amount={formatMoney(dollars)} />,
      )}
    </Account>
  );
}

/** A list of costs with the total and the player's money. */
export function Account({ price, children }: { price: Price; children: ComponentChildren }) {
  // A price without a cash part gives a total of 0.
  const { cash = 0 } = price;
  return (
    <>
      <ul>{children}</ul>
      <p class="flex items-baseline justify-between pt-3 font-bold">
        Total Now
        <span class={`figure text-[21px] ${canPay(price) ? 'text-up' : 'text-down'}`}>
          {formatBeside(cash, state.cash)}
        </span>
      </p>
      <p class="small pt-1 text-right">Your cash: {formatBeside(state.cash, cash)}</p>
    </>
  );
}

/**
 * The amount arrives as finished text, so the caller chooses its format.
 */
export function Line({ name, amount }: { name: string; amount: string }) {
  return (
    <li class="flex justify-between gap-3 border-line border-b py-2.5 text-[14px]">
      <span class="text-ink-2">{name}</span>
      <b class="font-[640]">{amount}</b>
    </li>
  );
}
