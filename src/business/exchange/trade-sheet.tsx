/*
 * Shows the sheet in which a stock is bought or sold. It holds only the chosen side and the typed
 * amount; shares, price and cash are read from the state on each drawing. The button hands the
 * amount to execStockTrade, which does the checking and the booking.
 */
import { useState } from 'preact/hooks';
import { formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { closeModal, showModal } from '../../shell/overlays/modal';
import { AmountField } from '../../ui/amount-field';
import { MainButton } from '../../ui/main-button';
import { Trend } from '../finance/trend';
import { investTab } from './invest-tab';
import { Percent } from './percent';
import {
  asQuantity,
  atMost,
  changeOf,
  execStockTrade,
  holdingOf,
  priceOf,
  pricesOf,
  priceText,
  type Trade,
} from './shares';
import type { Stock } from './stocks.data';

export const openStockTrade = (stock: Stock, trade: Trade): void =>
  showModal(`${stock.id} · $${priceText(stock)}`, TradeSheet, { stock, first: trade });

/**
 * Kept as constants so that each id has the type of a Trade and can be passed to change.
 */
const TRADES = [
  ['buy', 'Buy', 'bg-up'],
  ['sell', 'Sell', 'bg-down'],
] as const;

function TradeSheet({ stock, first }: { stock: Stock; first: Trade }) {
  // The side asked for only sets the start; the two buttons can change it afterwards.
  const [trade, change] = useState(first);
  const [typed, type] = useState<number | null>(null);
  const { shares } = holdingOf(stock);
  const price = priceOf(stock);
  // Rounded down, since rounding to the nearest could exceed the cash: 950 at a price of 120 buys
  // 7 shares, while 8 would cost 960. Negative cash gives 0. When selling, it is the whole
  // holding.
  const most = trade === 'buy' ? atMost(stock, Math.max(0, state.cash) / price) : shares;
  // Uses the same rounding as the trade itself, so 1.6 shares at 120 are estimated as 2, or 240.
  const worth = Math.round(asQuantity(stock, typed ?? 0) * price);
  const asked = trade === 'buy' ? 'Shares to buy' : 'Shares to sell';
  const settle = () => {
    // An empty field counts as 0 and is refused. A refusal is thrown, so the lines below are
    // skipped and the sheet stays open with what was typed.
    execStockTrade(stock, trade, typed ?? 0);
    closeModal();
    investTab.set('stocks');
  };
  return (
    <div>
      <div class="flex justify-between gap-3">
        <p>
          <b class="block">{stock.name}</b>
          <Percent change={changeOf(pricesOf(stock))} /> <span class="small">this week</span>
        </p>
        <p class="text-end">
          <span class="small block">You own</span>
          <b>{shares} sh</b>
        </p>
      </div>
      <Trend values={pricesOf(stock)} label="Price" class="my-4 h-12" empty="No history yet" />
      <div class="grid grid-cols-2 gap-2">
        {TRADES.map(([id, name, filled]) => (
          <button
            key={id}
            type="button"
            aria-pressed={id === trade}
            class={`min-h-11 rounded-[12px] font-bold ${id === trade ? `${filled} text-night` : 'bg-riser'}`}
            onClick={() => {
              change(id);
              // An amount meant for one side, such as its maximum, may not fit the other.
              type(null);
            }}
          >
            {name}
          </button>
        ))}
      </div>
      <p class="small mt-4 mb-1.5">{asked}</p>
      <AmountField
        label={asked}
        sign=""
        allowsParts={stock.crypto ? 'thousandths' : true}
        value={typed}
        onChange={type}
      />
      <div class="my-3 grid grid-cols-4 gap-2">
        {[...(stock.crypto ? [0.1, 0.5, 1] : [1, 5, 10]), most].map((quantity, place) => (
          <button
            key={place}
            type="button"
            class="min-h-11 rounded-[12px] bg-riser font-[650]"
            onClick={() => type(quantity)}
          >
            {place === 3 ? 'MAX' : quantity}
          </button>
        ))}
      </div>
      <p class="mb-3 flex justify-between">
        <span class="small">Est. {trade === 'buy' ? 'cost' : 'proceeds'}</span>
        <b>{formatMoney(worth)}</b>
      </p>
      <MainButton onClick={settle}>{trade === 'buy' ? `BUY ${stock.id}` : `SELL ${stock.id}`}</MainButton>
      <p class="small mt-2 text-center">{`Cash: ${formatMoney(state.cash)}`}</p>
    </div>
  );
}
