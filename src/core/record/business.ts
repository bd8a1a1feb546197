import { emptyLists, type Lists } from './list';
import { type OwnedLabel, ownLabelLists } from './own-label';

/** The player's deal with an outside label. For unsigned players only the first fields are set. */
export interface LabelDeal {
  signed: boolean;
  name: string;
  tier: number;
  /** Percent of the streaming income that the player keeps. */
  royaltyRate: number;
  /** The advances that the player got, and how much of them the label has already taken back. */
  cashAdvance: number;
  recouped?: number;
  albumsLeft: number;
  /** From 0 to 100, as are trust and priority. Below 30 the label shelves the artist. */
  relationship: number;
  trust?: number;
  priority?: number;
  budgetPool: number;
  mates: LabelMate[];

  id?: string;
  execName?: string;
  dealType?: 'Standard' | '360 Deal';
  ownsMasters?: boolean;
  creativeControl?: boolean;
  /** How many albums the player owes in this cycle of the contract, which began in `signedWeek`. */
  albumsTotal?: number;
  singlesObligation?: number;
  epsObligation?: number;
  videosObligation?: number;
  signedWeek?: number;
  weeksSigned?: number;
  /** Under this deal, in dollars: what the music has earned, and what the label kept of that. */
  revenueGenerated?: number;
  keptByLabel?: number;
  milestones?: { hitOne: boolean };
  /** The label offers a renewal once in each cycle. The offer stands until the player answers or leaves the meeting. */
  renewalMeetingDone?: boolean;
  renewalOffer?: RenewalOffer;
  lastScoutWeek?: number;
}

/** What the label offers for another cycle. A standard renewal brings no new advance. */
export interface RenewalOffer {
  offerType: 'premium' | 'improved' | 'standard';
  newRoyalty?: number;
  newAdvance?: number;
}

/** Another artist on the player's label. */
export interface LabelMate {
  name: string;
  buzz: number;
  /** How the mate gets on with the player, from 0 to 100. */
  rel: number;
  img: string;
  genre?: string;
  id?: string | number;
  /** If the player has edited this artist: the key of the edit. */
  _orig?: string;
}

/** A vehicle, airplane or house as it was when the player bought it. */
export interface LuxuryAsset {
  id: string;
  name: string;
  type: string;
  price: number;
  /** Dollars a week. */
  upkeep: number;
  img: string;
  boughtAt?: number;
}

/** A business of the player. All amounts are dollars. */
export interface Business {
  id: number;
  /** The id of its kind. */
  type: string;
  name: string;
  /** The working capital. Losses are taken from it. */
  balance: number;
  /** Profit that the player can collect. */
  availableProfit: number;
  /** From 1 to 10. */
  level: number;
  /** Last week's profit or loss. */
  weeklyChange: number;
  lifetimeProfit: number;
  /** What it was worth in the last eight weeks, oldest first. */
  history: number[];
  /** The capital has reached its limit. */
  atCap?: boolean;
}

/** A row of the ledger. */
export interface Transaction {
  id: number;
  type: 'Income' | 'Expense';
  category: string;
  amount: number;
  date: string;
  icon: string;
}

/** Money and the deals it comes from. */
export interface BusinessFields {
  label: LabelDeal;
  ownedLabel: OwnedLabel | null;
  loan: number;
  creditScore?: number;
  /** Income of the last 52 weeks, oldest first, and below it what taxes and the label took of it. */
  financialHistory: number[];
  expenseHistory: number[];
  /** The figures of the last week. */
  weeklyFinancials?: {
    gross: number;
    netIncome: number;
    taxPaid: number;
    /** The part of `gross` that came from the music. */
    music?: number;
  };
  investments: Business[];
  /** The businesses of an older game were brought within the limits of today. */
  _businessRiskV2?: boolean;
  /** One value a week, oldest first. */
  netWorthHistory: number[];
  assets: LuxuryAsset[];
  /** The newest 50 movements of money, newest first. */
  transactions: Transaction[];
}

export const businessLists: Lists<BusinessFields> = {
  'label.mates': { least: { name: '', buzz: 0, rel: 0, img: '' } },
  ...ownLabelLists,
  // The finance screens look back a year.
  financialHistory: { holds: 'balances', oldestFirst: true, most: 52 },
  expenseHistory: { holds: 'balances', oldestFirst: true, most: 52 },
  investments: {
    least: {
      type: '',
      name: 'My business',
      balance: 0,
      availableProfit: 0,
      level: 1,
      weeklyChange: 0,
      lifetimeProfit: 0,
      history: [],
    },
    ownIds: true,
    signed: ['weeklyChange', 'lifetimeProfit'],
    lists: { history: 'counts' },
  },
  netWorthHistory: { holds: 'balances', oldestFirst: true, most: 52 },
  assets: { least: { name: '', type: '', price: 0, upkeep: 0, img: '' } },
  transactions: {
    least: { type: 'Expense', category: '', amount: 0, date: '', icon: '' },
    signed: ['amount'],
    most: 50,
  },
};

export const businessDefaults = (): BusinessFields => ({
  ...emptyLists(businessLists),
  label: {
    signed: false,
    name: 'Independent',
    tier: 0,
    cashAdvance: 0,
    royaltyRate: 100,
    albumsLeft: 0,
    relationship: 50,
    budgetPool: 0,
    mates: [],
  },
  ownedLabel: null,
  loan: 0,
});
