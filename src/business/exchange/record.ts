import { keepInCareer } from '../../core/keep-in-career';

/** The stock market. Histories keep 30 weeks, oldest first. */
export interface StockMarket {
  index: number;
  indexHist: number[];
  /** By the symbol of the company. */
  prices: Record<string, number>;
  hist: Record<string, number[]>;
  /** What the player's shares were worth. */
  portHist: number[];
}

export interface StockHolding {
  shares: number;
  /** What the player paid for one share, on average. */
  avgCost: number;
}

interface ExchangeFields {
  stocks: StockMarket;
  /** By the symbol of the company. */
  stockHoldings: Readonly<Record<string, StockHolding>>;
  /** The profit of all sales so far. */
  stockRealized: number;
}

declare module '../../core/record/career' {
  interface Career extends ExchangeFields {}
}

keepInCareer<ExchangeFields>(
  {
    'stocks.indexHist': { holds: 'counts', oldestFirst: true, most: 30 },
    'stocks.portHist': { holds: 'counts', oldestFirst: true, most: 30 },
  },
  () => ({
    stocks: { index: 1_000, indexHist: [1_000], prices: {}, hist: {}, portHist: [] },
    stockHoldings: {},
    stockRealized: 0,
  }),
);
