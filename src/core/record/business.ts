/** The player's deal with an outside label. */
export interface LabelDeal {
  signed: boolean;
  name: string;
  tier: number;
  cashAdvance: number;
  /** Percent of the royalties that the player keeps. */
  royaltyRate: number;
  albumsLeft: number;
  relationship: number;
  budgetPool: number;
  [field: string]: unknown;
}

/** The label the player founded. */
export interface OwnedLabel {
  [field: string]: unknown;
}

/** A vehicle, airplane or house. */
export interface LuxuryAsset {
  [field: string]: unknown;
}

/** A row of the ledger. */
export interface Transaction {
  id: number;
  type: 'income' | 'expense';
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
  /** The income of the last 52 weeks, oldest first. */
  financialHistory: number[];
  investments: Record<string, unknown>[];
  assets: LuxuryAsset[];
  /** The newest 50 movements of money, newest first; absent until the first one. */
  transactions?: Transaction[];
}

export const businessDefaults = (): BusinessFields => ({
  label: {
    signed: false,
    name: 'Independent',
    tier: 0,
    cashAdvance: 0,
    royaltyRate: 100,
    albumsLeft: 0,
    relationship: 50,
    budgetPool: 0,
  },
  ownedLabel: null,
  loan: 0,
  financialHistory: [],
  investments: [],
  assets: [],
});
