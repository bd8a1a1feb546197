import { sharesWorth } from '../../common/holdings';
import { formatCompact, formatMoney } from '../../core/format';
import { state } from '../../core/state';
import { EmptyState } from '../../ui/empty-state';
import { FigureTile } from '../../ui/figure-tile';
import { PlainButton } from '../../ui/plain-button';
import { ScreenHeader } from '../../ui/screen-header';
import { SectionTitle } from '../../ui/section-title';
import { Trend } from '../finance/trend';
import { toneOf } from './percent';
import { type Position, positions, priceText, signed, unrealised } from './shares';
import { openStockTrade } from './trade-sheet';

/** How the player's shares have done, and quick buttons for each of them. */
export function TradingDesk() {
  const { index, indexHist, portHist } = state.stocks;
  // Weeks without shares would look like losses.
  const invested = portHist.filter((worth) => worth > 0);
  const isOwn = invested.length >= 2;
  const { profit } = unrealised();
  const total = profit + state.stockRealized;
  const held = positions();
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Trading Desk" />
      <div class="min-h-0 flex-1 overflow-y-auto px-edge pb-[max(env(safe-area-inset-bottom),24px)]">
        <section class="card mt-3">
          <h2 class="label">{isOwn ? 'Portfolio Value' : 'Market Index'}</h2>
          <p class="figure mt-2 text-[32px]">
            {isOwn ? formatMoney(Math.round(sharesWorth())) : formatCompact(index)}
          </p>
          <Trend
            values={isOwn ? invested : indexHist}
            label={isOwn ? 'Portfolio' : 'Market index'}
            class="mt-5 h-32"
            empty="Advance a few weeks to chart your performance."
          />
        </section>
        <div class="mt-3 grid grid-cols-3 gap-2">
          <FigureTile label="Holdings" figure={`$${formatCompact(Math.round(sharesWorth()))}`} />
          <FigureTile label="Unrealized" figure={signed(profit)} tone={toneOf(Math.round(profit))} />
          <FigureTile
            label="Realized"
            figure={signed(state.stockRealized)}
            tone={toneOf(Math.round(state.stockRealized))}
          />
        </div>
        <p class="small mt-3">
          Total income = realized (locked-in from past sells) + unrealized (paper gains on what you still
          hold) = <b class={toneOf(Math.round(total))}>{signed(total)}</b>.
        </p>
        <SectionTitle title="Positions" />
        {held.length === 0 && (
          <EmptyState icon="chart-line" title="No holdings yet">
            Buy a stock from the market to start.
          </EmptyState>
        )}
        {held.map((position) => (
          <Card key={position.stock.id} position={position} />
        ))}
      </div>
    </div>
  );
}

function Card({ position: { stock, shares, avgCost, worth, profit } }: { position: Position }) {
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
          <b class="block">${formatCompact(Math.round(worth))}</b>
          <span class={`text-[13px] ${toneOf(Math.round(profit))}`}>
            {signed(profit)} ({(cost > 0 ? (100 * profit) / cost : 0).toFixed(1)}%)
          </span>
        </p>
      </div>
      <div class="mt-3 grid grid-cols-2 gap-2">
        <PlainButton onClick={() => openStockTrade(stock, 'buy')}>Buy more</PlainButton>
        <PlainButton onClick={() => openStockTrade(stock, 'sell')}>Sell</PlainButton>
      </div>
    </section>
  );
}
