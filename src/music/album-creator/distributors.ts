export interface Distributor {
  /** Stored in careers, so it never changes. */
  id: string;
  name: string;
  /** The distributor's share of the income, in percent. */
  cut: number;
  /** A single payment in dollars. */
  fee: number;
  /** From 0 to 10. */
  influence: number;
}

const distributor = (id: string, name: string, cut: number, fee: number, influence: number): Distributor => ({
  id,
  name,
  cut,
  fee,
  influence,
});

/** Companies that distribute the music of artists without a label. */
export const DISTRIBUTORS: readonly [Distributor, ...Distributor[]] = [
  distributor('distrokid', 'Paperboat', 0, 20, 1),
  distributor('tunecore', 'Corner Cut', 0, 30, 1),
  distributor('unitedmasters', 'Own Tapes Club', 0, 50, 2),
  distributor('ditto', 'Echo Parcel', 0, 40, 1),
  distributor('awal', 'Far & Away', 0, 35, 2),
  distributor('stem', 'Offshoot', 5, 0, 3),
  distributor('symphonic', 'Full Orchestra', 10, 0, 4),
  distributor('orchard', 'The Allotment', 15, 0, 5),
  distributor('empire', 'Dominion Street', 20, 0, 7),
  distributor('virgin', 'First Pressing', 25, 0, 9),
];
