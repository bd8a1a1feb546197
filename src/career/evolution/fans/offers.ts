import { type Price, whyNotPay } from '../../../common/price';
import { atLuck } from '../../../core/chance';
import { whyNot } from '../../../core/refusal';
import { CE_COUNTRIES } from '../regions.data';
import { campaignPrice, FANS_A_CAMPAIGN, runCountryPromo } from './country-campaign';
import { type Market, marketsByFans } from './markets';
import {
  checkRegionalCampaign,
  cvtRegionalCampaign,
  fansWonAbroad,
  regionalCampaignPrice,
  restOf,
} from './regional-campaign';
import type { CampaignTarget } from './settle-fans';

/** A campaign that wins fans in one place. */
export interface Offer {
  price: Price & { cash: number };
  /** The number of new fans with the worst and the best luck. */
  wins: readonly [least: number, most: number];
  /** What holds after it. */
  afterwards: string;
  obstacle: string | null;
  run: () => void;
}

/** The kind of campaign in which a new fan costs less. Every page that wins fans in a place offers this one. */
export const offerIn = (target: CampaignTarget): Offer =>
  target.code && isPromoCheaper() ? countryOffer(target) : regionalOffer(target);

/** A smaller campaign for those who can't pay that one. Null if they can, or if they can't pay either. */
export function smallerOfferIn(target: CampaignTarget): Offer | null {
  if (!offerIn(target).obstacle) return null;
  const smaller = regionalOffer(target);
  return smaller.obstacle ? null : smaller;
}

function countryOffer({ name }: CampaignTarget): Offer {
  const price = campaignPrice();
  return {
    price,
    wins: FANS_A_CAMPAIGN,
    afterwards: 'You can run the next one right away.',
    obstacle: whyNotPay(price),
    run: () => runCountryPromo(name),
  };
}

function regionalOffer(target: CampaignTarget): Offer {
  const { code, region } = target;
  return {
    price: regionalCampaignPrice(),
    wins: [atLuck(0, fansWonAbroad), atLuck(1, fansWonAbroad)],
    afterwards:
      'For four weeks, more of your new fans will come from this region, and other campaigns will win fewer.',
    obstacle: whyNot(() => checkRegionalCampaign(target)),
    run: () => cvtRegionalCampaign(code ?? region),
  };
}

/** The largest country in which a campaign can start now. */
export function nextMarket(): Market {
  const markets = marketsByFans();
  return markets.find((market) => !restOf(market)) ?? markets[0]!;
}

const LIKELY = (FANS_A_CAMPAIGN[0] + FANS_A_CAMPAIGN[1]) / 2;

const isPromoCheaper = (): boolean =>
  campaignPrice().cash / LIKELY < regionalCampaignPrice().cash / atLuck(0.5, fansWonAbroad);

/** The fans that up to ten campaigns in different countries would likely win with this much money. */
export function likelyFansFor(cash: number): number {
  const isPromo = isPromoCheaper();
  const price = isPromo ? campaignPrice() : regionalCampaignPrice();
  const places = isPromo ? 10 : Math.min(10, CE_COUNTRIES.filter((country) => !restOf(country)).length);
  const affordable = Math.max(0, Math.min(places, Math.floor(cash / price.cash)));
  const wins = (others: number) => (isPromo ? LIKELY : atLuck(0.5, () => fansWonAbroad(others)));
  return Array.from({ length: affordable }, (_, others) => wins(others)).reduce((sum, won) => sum + won, 0);
}
