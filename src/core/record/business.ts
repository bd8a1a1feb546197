import { emptyLists, type Lists } from './list';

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
  /** The week in which each service of the label's press office was last used. */
  pressWeeks?: Readonly<Record<string, number>>;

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
  /** The week in which the player first signed here. Renewals don't change it. */
  joinedWeek?: number;
  weeksSigned?: number;
  /**
   * Under this deal, in dollars: what the music has earned, what the label kept of that, and its share of other income.
   */
  revenueGenerated?: number;
  keptByLabel?: number;
  /** What the label had kept of the music when this cycle began. */
  keptBefore?: number;
  taken360?: number;
  milestones?: { hitOne: boolean };
  /** The label offers a renewal once in each cycle. The offer stands until the player answers or leaves the meeting. */
  renewalMeetingDone?: boolean;
  renewalOffer?: RenewalOffer;
  lastScoutWeek?: number;
  /**
   * For unsigned players: the buzz that the biggest interested label asks for. It keeps them from hearing of the same
   * labels twice.
   */
  toldOfOffers?: number;
  /** The `minBuzz` of the biggest label whose offer the player has seen in Label HQ. */
  seenOffers?: number;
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
  /** When the player last spoke about them in public. */
  postWeek?: number;
  id?: string | number;
  /** If the player has edited this artist: the key of the edit. */
  _orig?: string;
}

/** The label the player founded. */
export interface OwnedLabel {
  [field: string]: unknown;
  name?: string;
  roster?: RosterArtist[];
}

/** An artist signed to the player's own label. */
export interface RosterArtist {
  name: string;
  img?: string;
  genre?: string;
  /** From 0 to 100. */
  talent?: number;
  weeklyStreams?: number;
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
  /** Income of the last 52 weeks, oldest first, and below it the expenses of the same weeks. */
  financialHistory: number[];
  expenseHistory: number[];
  /**
   * Income of the same weeks that did not come from the weekly settlement. Named after concerts, the first of its kind.
   */
  stageHistory: number[];
  /** The same kind of income since the last weekly review, by the name that the review gives it. */
  extraIncomes: Readonly<Record<string, number>>;
  /** Expenses booked since the last weekly review. */
  spentSinceReview: number;
  /** All income so far from sources that keep no total of their own, such as small gigs, awards and presales. */
  otherIncome: number;
  /** The figures of the last week. */
  weeklyFinancials?: {
    gross: number;
    netIncome: number;
    taxPaid: number;
    /** The part of `gross` that came from the music. */
    music?: number;
  };
  investments: Record<string, unknown>[];
  assets: LuxuryAsset[];
  /** The newest 50 movements of money, newest first. */
  transactions: Transaction[];
}

export const businessLists: Lists<BusinessFields> = {
  'label.mates': { least: { name: '', buzz: 0, rel: 0, img: '' }, names: ['name'] },
  'ownedLabel.roster': { least: { name: '' } },
  // The finance screens look back a year.
  financialHistory: { holds: 'balances', oldestFirst: true, most: 52 },
  expenseHistory: { holds: 'balances', oldestFirst: true, most: 52 },
  stageHistory: { holds: 'balances', oldestFirst: true, most: 52 },
  investments: { least: {} },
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
  extraIncomes: {},
  spentSinceReview: 0,
  otherIncome: 0,
  loan: 0,
});
