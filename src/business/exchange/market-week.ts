/*
 * Moves the market on by one week. One shared move changes the index and, scaled by its beta,
 * every stock, which also gets a random move of its own. A crash or a rally is reported by mail;
 * in a calmer week a single company may make news that shifts its price once more.
 */
import { sendMail } from '../../common/mail';
import { chance, pick, uniform } from '../../core/chance';
import { state } from '../../core/state';
import { STOCK_BAD_NEWS, STOCK_GOOD_NEWS } from './headlines.data';
import { ensureStockMarket, priceOf, priceText, sharesWorth } from './shares';
import { STOCKS, type Stock } from './stocks.data';

const WEEKS_KEPT = 30;

/** One week of the stock market. */
export function processStockMarket(): void {
  ensureStockMarket();
  const { stocks } = state;
  const event = uniform(0, 1);
  const isCrash = event < 0.05;
  const isRally = event > 0.95;
  // Between -5.28% and +5.72%, so a normal week leans upwards by 0.22% on average.
  const mood = uniform(-0.96, 1.04) * 0.055;
  const move = isCrash ? -uniform(0.16, 0.32) : isRally ? uniform(0.12, 0.25) : mood;
  stocks.index = Math.max(100, Math.round(stocks.index * (1 + move)));
  stocks.indexHist = [...stocks.indexHist, stocks.index].slice(-WEEKS_KEPT);
  for (const stock of STOCKS) {
    const own = uniform(-1, 1) * stock.vol * 1.4;
    // With a move of -0.16, a beta of 1.1 and no move of its own, 120 becomes 98.88.
    const price = rounded(stock, priceOf(stock) * (1 + move * stock.beta + own));
    stocks.prices[stock.id] = price;
    stocks.hist[stock.id] = [...(stocks.hist[stock.id] ?? []), price].slice(-WEEKS_KEPT);
  }
  // This has to follow the loop, because sharesWorth reads the prices just set.
  stocks.portHist = [...stocks.portHist, Math.round(sharesWorth())].slice(-WEEKS_KEPT);
  const percent = Math.abs(Math.round(100 * move));
  if (isCrash) {
    write(
      'Market crash',
      `Stocks are tumbling — the index fell ${percent}% this week and names are down hard. Buying opportunity, or a falling knife?`,
      'warning',
    );
  } else if (isRally) {
    write(
      'Markets rally',
      `Risk-on week — the index surged ${percent}%. Your holdings likely jumped.`,
      'label_event',
    );
  } else if (chance(0.55)) makeNews(pick(STOCKS)!);
}

/** No price falls below this. */
const floorOf = ({ base, crypto }: Stock): number => (crypto ? base * 0.04 : Math.max(1, base * 0.08));

/**
 * The floor is applied before rounding; tokens are kept in whole dollars, other stocks in cents.
 */
function rounded(stock: Stock, price: number): number {
  const held = Math.max(price, floorOf(stock));
  return stock.crypto ? Math.round(held) : Math.round(held * 100) / 100;
}

function write(subject: string, body: string, kind: 'label_event' | 'warning'): void {
  sendMail(kind, { sender: 'Market Wire', subject, body: `${body}\n\n— Market Wire` });
}

function makeNews(stock: Stock): void {
  const { id, name } = stock;
  const isGood = chance(0.5);
  const shock = uniform(0.1, 0.32);
  const price = rounded(stock, priceOf(stock) * (1 + (isGood ? shock : -shock)));
  state.stocks.prices[id] = price;
  // The loop has already added this week's price, so the last entry is replaced. Another one would
  // make the news look like a week of its own.
  state.stocks.hist[id] = [...(state.stocks.hist[id] ?? []).slice(0, -1), price];
  const headline = pick(isGood ? STOCK_GOOD_NEWS : STOCK_BAD_NEWS)!(name);
  write(
    `${id}: ${headline}`,
    `${name} (${id}) ${isGood ? 'jumped' : 'dropped'} ${Math.round(100 * shock)}% — now $${priceText(stock, price)}.`,
    isGood ? 'label_event' : 'warning',
  );
}
