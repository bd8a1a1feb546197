export interface Distributor {
  /** Careers remember it. */
  id: string;
  name: string;
  /** Percent of the revenue. */
  cut: number;
  /** Dollars, paid once. */
  fee: number;
  /** Of 10. */
  influence: number;
}

const distributor = (id: string, name: string, cut: number, fee: number, influence: number): Distributor => ({
  id,
  name,
  cut,
  fee,
  influence,
});

/** Who brings the music of artists without a label to the shops. */
export const DISTRIBUTORS: readonly [Distributor, ...Distributor[]] = [
  distributor('distrokid', 'DistroKidd', 0, 20, 1),
  distributor('tunecore', 'TuneKor', 0, 30, 1),
  distributor('unitedmasters', 'United Masterz', 0, 50, 2),
  distributor('ditto', 'Ditto Muzic', 0, 40, 1),
  distributor('awal', 'AWWAL', 0, 35, 2),
  distributor('stem', 'Stemm', 5, 0, 3),
  distributor('symphonic', 'Symfonic', 10, 0, 4),
  distributor('orchard', 'The Orcherd', 15, 0, 5),
  distributor('empire', 'EMPYRE', 20, 0, 7),
  distributor('virgin', 'Virgin Muzik', 25, 0, 9),
];
