/** A label that takes artists, as far as an adviser looks at it. */
export interface OutsideLabel {
  id: string;
  /** Known for terms that hurt later. */
  predatory: boolean;
  /** The percentage that it opens with. */
  baseRoyaltyOffer: number;
  /** "All" for any. */
  preferredGenres: readonly string[];
}

/** What the player and a label are talking about. Nothing of it holds until it is signed. */
export interface DealTerms {
  labelId: string;
  /** Of the label. */
  name: string;
  /** Dollars, paid back out of the royalties. */
  advance: number;
  /** Percent for the artist. */
  royalty: number;
  singles: number;
  albums: number;
  eps: number;
  videos: number;
  dealType: 'Standard' | '360 Deal';
  ownsMasters: boolean;
  creativeControl: boolean;
  /** How much the player asks for: from 2.2 on the label is offended, from 2.8 it walks away. */
  moodScore: number;
}
