/*
 * Draws the stock market page from the state: totals first, then the index, the player's holdings
 * and the full list of stocks. Nothing is traded here; a tap on a row opens the trade sheet, on
 * the selling side for a holding and on the buying side for a listed stock. The index card leads
 * to the desk by setting the shared investTab.
 */
import { formatCompact, formatMoney, withSign } from '../../core/format';
import { state } from '../../core/state';
import { SectionTitle } from '../../ui/section-title';
import { toneOf } from '../finance/gain';
import { Trend } from '../finance/trend';
import { investTab } from './invest-tab';
import { Percent } from './percent';
import {
  changeOf,
  type Position,
  positions,
  pricesOf,
  priceText,
  sharesWorth,
  signed,
  unrealised,
} from './shares';
import { STOCKS, type Stock } from './stocks.data';
import { openStockTrade } from './trade-sheet';

/** The stock market: what the player holds, and what can be bought. */
export function MarketTab() {
  // A new career has a single index value, for which changeOf gives 0, so the card shows no change
  // until a week has passed.
  const { index, indexHist } = state.stocks;
  // Four shares bought at 110 on average and now at 120 give a profit of 40 on a cost of 440,
  // shown as 9.1%. With nothing held, the percentage is 0 and not a division by zero.
  const { profit, percent } = unrealised();
  // Buying more of a stock keeps its place in this list; selling out and buying again moves it to
  // the end.
  const held = positions();
  return (
    <>
      <section class="card">
        <h2 class="label">Stock Holdings</h2>
        <p class="figure mt-2 text-[34px]">{formatMoney(Math.round(sharesWorth()))}</p>
        <p class="mt-2.5 flex flex-wrap gap-x-5 text-[14px]">
          <span>
            Unrealized <b class={toneOf(Math.round(profit))}>{signed(profit)}</b> (
            <Percent change={percent} />)
          </span>
          <span>
            Realized <b class={toneOf(Math.round(state.stockRealized))}>{signed(state.stockRealized)}</b>
          </span>
        </p>
      </section>
      <p class="small mt-3">
        <b class="text-ink">How it works:</b> buy shares, then sell when the price rises above what you paid —
        profit is the difference. Prices move every week, so buy low and sell high. Tap any stock to trade.
      </p>
      <button type="button" class="card mt-3 w-full text-start" onClick={() => investTab.set('desk')}>
        <span class="flex items-baseline justify-between">
          <span class="label">Market Index</span>
          <Percent change={changeOf(indexHist)} />
        </span>
        <b class="figure mt-2 block text-[26px]">{formatCompact(index)}</b>
        <Trend
          values={indexHist}
          label="Market index"
          class="my-3 h-12"
          empty="Advance a week to start tracking the market."
        />
        <span class="small">Tap for full chart, P&L breakdown & quick sell</span>
      </button>
      <SectionTitle title="Your Holdings" />
      {held.length === 0 && <p class="small">You don't own any stocks yet.</p>}
      <ul class="divide-y divide-line">
        {held.map((position) => (
          <li key={position.stock.id}>
            <Held position={position} />
          </li>
        ))}
      </ul>
      <SectionTitle title="Market" />
      <ul class="divide-y divide-line">
        {STOCKS.map((stock) => (
          <li key={stock.id}>
            <Listed stock={stock} />
          </li>
        ))}
      </ul>
    </>
  );
}

/**
 * The profit is rounded before its tone is chosen, so that colour and figure agree: 0.4 counts as
 * 0 in both.
 */
function Held({ position: { stock, shares, avgCost, worth, profit } }: { position: Position }) {
  return (
    <button
      type="button"
      class="flex min-h-16 w-full items-center gap-3 py-2.5 text-start"
      onClick={() => openStockTrade(stock, 'sell')}
    >
      <span class="min-w-0 flex-1">
        <b>{stock.id}</b> {stock.name}
        <span class="small block">
          {shares} sh @ ${priceText(stock, avgCost)}
        </span>
      </span>
      <span class="text-end">
        <b class="block">{formatMoney(Math.round(worth))}</b>
        <b class={`text-[13px] ${toneOf(Math.round(profit))}`}>{withSign(Math.round(profit))}</b>
      </span>
    </button>
  );
}

/**
 * The small chart is told its direction from the same change that the percentage shows, so the two
 * can't disagree. No change counts as up.
 */
function Listed({ stock }: { stock: Stock }) {
  // Without a history this is just the current price, which makes the change 0. A move from 120 to
  // 126 gives 5%.
  const prices = pricesOf(stock);
  return (
    <button
      type="button"
      class="flex min-h-16 w-full items-center gap-3 py-2.5 text-start"
      onClick={() => openStockTrade(stock, 'buy')}
    >
      <span class="min-w-0 flex-1">
        <b>{stock.id}</b> {stock.crypto && <span class="small">crypto</span>}
        <span class="small block">{stock.name}</span>
      </span>
      <Trend
        values={prices}
        isUp={changeOf(prices) >= 0}
        label={stock.name}
        class="h-7 w-20 shrink-0 large-text:hidden"
      />
      <span class="min-w-20 shrink-0 text-end">
        <b class="block">${priceText(stock)}</b>
        <span class="text-[13px]">
          <Percent change={changeOf(prices)} />
        </span>
      </span>
    </button>
  );
}
