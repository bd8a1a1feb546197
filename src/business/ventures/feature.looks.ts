/*
 * Lists the investment screens to be looked at, with sample data that the entries share. An entry
 * names a screen and, where needed, its props, the state it starts from and the labels to tap in
 * order.
 */
import type { Looks } from '../../../testing/looks';

/**
 * At level 3 a club may hold 1,000,000, so this balance leaves room for `Add Capital`.
 */
const business = {
  id: 71,
  type: 'club',
  name: 'Velvet Hour',
  balance: 220_000,
  availableProfit: 18_400,
  level: 3,
  weeklyChange: -4_200,
  lifetimeProfit: 61_000,
  history: [190_000, 204_000, 199_000, 221_000, 238_000],
};
/**
 * The last value of each history equals the current price or index; change them together.
 */
const stocks = {
  index: 1_062,
  indexHist: [1_000, 1_021, 988, 1_040, 1_062],
  prices: { NXST: 131.2, BITX: 17_240 },
  hist: { NXST: [120, 118.4, 126, 131.2], BITX: [18_000, 19_100, 17_240] },
  portHist: [0, 5_200, 6_100, 5_900],
};
/**
 * At the prices above, one holding is 388 up and the other 95 down, so both signs appear.
 */
const stockHoldings = { NXST: { shares: 40, avgCost: 121.5 }, BITX: { shares: 0.125, avgCost: 18_000 } };

export const looks: Looks = () => [
  { screen: 'investments' },
  { screen: 'investments', given: { investments: [business] } },
  { screen: 'investments', given: { cash: 40_000 }, taps: ['Dropshipping Store'] },
  { screen: 'investments', given: { stocks, stockHoldings }, taps: ['Stock Market'] },
  {
    screen: 'investments',
    given: { stocks, stockHoldings, cash: 9_000 },
    taps: ['Stock Market', 'Nexus Streaming'],
  },
  { screen: 'business-detail', props: { id: 71 }, given: { investments: [business], cash: 90_000 } },
  {
    screen: 'business-detail',
    props: { id: 71 },
    given: { investments: [business], cash: 90_000 },
    taps: ['Add Capital'],
  },
  { screen: 'investments', given: { stocks, stockHoldings }, taps: ['Stock Market', 'Tap for full chart'] },
  {
    screen: 'decideForBusiness',
    props: { what: 'lawsuit', business, settlement: 22_500, loss: 60_000 } as never,
    given: { investments: [business] },
  },
  {
    screen: 'decideForBusiness',
    props: { what: 'buyout', business, offer: 380_000 } as never,
    given: { investments: [business] },
  },
];
