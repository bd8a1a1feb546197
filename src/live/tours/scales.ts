import type { Tour } from '../../core/record/tour';
import type { VenueType } from './venues/venue';

export type ScaleId = 'small' | 'theater' | 'arena' | 'stadium';

interface Scale {
  /** The buzz that fills half of such a venue without any fans. */
  buzz: number;
  /** The price that people like to pay, and the one at which hardly anybody comes. */
  price: number;
  highestPrice: number;
}

const SCALES: Readonly<Record<string, Scale>> = {
  small: { buzz: 1, price: 25, highestPrice: 80 },
  theater: { buzz: 500, price: 50, highestPrice: 150 },
  arena: { buzz: 5_000, price: 85, highestPrice: 300 },
  stadium: { buzz: 50_000, price: 120, highestPrice: 500 },
};
const OTHER: Scale = { buzz: 100, price: 50, highestPrice: 150 };

/** The usual figures for the size of venues that the tour was planned for. */
export const scaleOf = ({ setup }: Pick<Tour, 'setup'>): Scale => SCALES[setup.scale.id] ?? OTHER;

export const scaleOfHall = (type: VenueType): ScaleId | null =>
  type === 'club' ? 'small' : type === 'festival' ? null : type;
