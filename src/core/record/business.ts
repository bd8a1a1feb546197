import { emptyLists, type Lists } from './list';

/** The player's deal with an outside label; without one, only the first fields are there. */
export interface LabelDeal {
  signed: boolean;
  name: string;
  tier: number;
  /** Percent of the streaming income that the player keeps. */
  royaltyRate: number;
  /** Advances that the player owes, and how much of them is paid back. */
  cashAdvance: number;
  recouped?: number;
  albumsLeft: number;
  /** From 0 to 100, as are trust and priority. Below 30 the label shelves the artist. */
  relationship: number;
  trust?: number;
  priority?: number;
  budgetPool: number;
  mates: LabelMate[];
  /** When the press office last did each of its jobs. */
  pressWeeks?: Readonly<Record<string, number>>;

  id?: string;
  execName?: string;
  dealType?: 'Standard' | '360 Deal';
  ownsMasters?: boolean;
  creativeControl?: boolean;
  /** What is owed in this cycle of the contract, which began in `signedWeek`. */
  albumsTotal?: number;
  singlesObligation?: number;
  epsObligation?: number;
  videosObligation?: number;
  signedWeek?: number;
  /** When the player came to the label. Renewals change nothing about it. */
  joinedWeek?: number;
  weeksSigned?: number;
  /** Dollars that the music has earned under this deal, what the label kept of them, and what it had of other income. */
  revenueGenerated?: number;
  keptByLabel?: number;
  /** What it had kept when this cycle began. */
  keptBefore?: number;
  taken360?: number;
  milestones?: { hitOne: boolean };
  /** They offer once in a cycle. The offer stands until the player answers, or leaves the meeting. */
  renewalMeetingDone?: boolean;
  renewalOffer?: RenewalOffer;
  lastScoutWeek?: number;
  /** The buzz that the greatest label asks of which an unsigned player was told that it wants them. */
  toldOfOffers?: number;
  /** The same of the greatest one whose offer the player has seen waiting. */
  seenOffers?: number;
}

/** What the label offers for another cycle. A standard renewal brings no new money. */
export interface RenewalOffer {
  offerType: 'premium' | 'improved' | 'standard';
  newRoyalty?: number;
  newAdvance?: number;
}

/** Another artist of that label. */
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
  /** The key of the player's edit of this artist. */
  _orig?: string;
}

/** The label the player founded. */
export interface OwnedLabel {
  [field: string]: unknown;
  name?: string;
  roster?: RosterArtist[];
}

/** An artist who is signed to it. */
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
  /** The income of the last 52 weeks, oldest first; then what the ledger has booked as expenses. */
  financialHistory: number[];
  expenseHistory: number[];
  /** What was earned outside the settlement in the same weeks. The stage was the first to pay so. */
  stageHistory: number[];
  /** The same since the last review of a week, by its name there. */
  extraIncomes: Readonly<Record<string, number>>;
  /** What was booked as an expense since then. */
  spentSinceReview: number;
  /** Ever earned by what keeps no record of its own: small stages, awards, presales. */
  otherIncome: number;
  /** Of the last week. */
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
