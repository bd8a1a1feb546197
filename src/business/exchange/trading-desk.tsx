/*
 * Draws the player's share holdings: a chart card, three money tiles, a sentence with the overall
 * income and a card for each position held. Everything is read afresh from the shared state and
 * the share helpers, and nothing is kept here. The headline and the chart switch together from the
 * market index to the portfolio once there is enough history. The buttons on a card only open the
 * trade sheet for its stock.
 */
import { formatCompact, formatMoney, withSign } from '../../core/format';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { About } from '../../ui/about';
import { FigureTile } from '../../ui/figure-tile';
import { PlainButton } from '../../ui/plain-button';
import { SectionTitle } from '../../ui/section-title';
import { toneOf } from '../finance/gain';
import { Trend } from '../finance/trend';
import { Percent } from './percent';
import { type Position, positions, priceText, sharesWorth, signed, unrealised } from './shares';
import { openStockTrade } from './trade-sheet';

/** How the player's shares have done, and quick buttons for each of them. */
export function TradingDesk() {
  const { index, indexHist, portHist } = state.stocks;
  // Weeks without shares would look like losses.
  const invested = portHist.filter((worth) => worth > 0);
  // A line needs two points. A history of [0, 500, 620] leaves two weeks and shows the portfolio,
  // while [0, 500] leaves one and shows the market index. The choice rests on past weeks, not on
  // what is held now.
  const isOwn = invested.length >= 2;
  const { profit } = unrealised();
  // Added up before rounding, so the colour of the total can differ from those of its parts: 0.4
  // and 0.4 each round to 0, but their sum of 0.8 rounds to 1.
  const total = profit + state.stockRealized;
  const held = positions();
  return (
    <>
      <SectionTitle title="Trading Desk" />
      <section class="card">
        <h2 class="label">{isOwn ? 'Portfolio Value' : 'Market Index'}</h2>
        <p class="figure mt-2 text-[32px]">
          {isOwn ? formatMoney(Math.round(sharesWorth())) : formatCompact(index)}
        </p>
        <Trend
          values={isOwn ? invested : indexHist}
          label={isOwn ? 'Portfolio' : 'Market index'}
          class="mt-5 h-32"
          isLarge
          empty="Advance a few weeks to chart your performance."
        />
      </section>
      <div class="mt-3 grid grid-cols-3 gap-2">
        <FigureTile label="Holdings" figure={formatMoney(Math.round(sharesWorth()))} />
        <FigureTile
          label="Unrealized"
          figure={signed(profit)}
          tone={toneOf(Math.round(profit))}
          toneOfZero="text-up"
        />
        <FigureTile
          label="Realized"
          figure={signed(state.stockRealized)}
          tone={toneOf(Math.round(state.stockRealized))}
          toneOfZero="text-up"
        />
      </div>
      <p class="small mt-3">
        {sentence`Total income = realized (locked-in from past sells) + unrealized (paper gains on what you still hold) = ${<b class={toneOf(Math.round(total))}>{signed(total)}</b>}.`}
      </p>
      <SectionTitle title="Positions" />
      {held.length === 0 && <p class="small">No holdings yet — buy a stock from the market to start.</p>}
      {held.map((position) => (
        <Card key={position.stock.id} position={position} />
      ))}
    </>
  );
}

/**
 * The amount and its colour come from the same rounded profit, so a gain of 0.3 counts as zero in
 * both. The percentage uses the exact profit.
 */
function Card({ position: { stock, shares, avgCost, worth, profit } }: { position: Position }) {
  // The percentage is measured against this purchase cost: 10 shares bought at 20 cost 200, so a
  // profit of 50 gives 25. Without a cost the card shows 0 instead of dividing by zero.
  const cost = shares * avgCost;
  return (
    <section class="card mb-2.5">
      <div class="flex justify-between gap-3">
        <p class="min-w-0">
          <b>{stock.id}</b> {stock.name}
          <span class="small block">
            {shares} sh @ ${priceText(stock, avgCost)} · now ${priceText(stock)}
          </span>
        </p>
        <p class="shrink-0 text-end">
          <b class="block">{formatMoney(Math.round(worth))}</b>
          <span class={`text-[13px] ${toneOf(Math.round(profit))}`}>
            {withSign(Math.round(profit))} (
            <Percent change={cost > 0 ? (100 * profit) / cost : 0} />)
          </span>
        </p>
      </div>
      <div class="mt-3 grid grid-cols-2 gap-2">
        <PlainButton onClick={() => openStockTrade(stock, 'buy')}>
          Buy more
          <About>{stock.id}</About>
        </PlainButton>
        <PlainButton onClick={() => openStockTrade(stock, 'sell')}>
          Sell
          <About>{stock.id}</About>
        </PlainButton>
      </div>
    </section>
  );
}
