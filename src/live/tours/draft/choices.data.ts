import type { TicketSection, TourPlan, TourScale } from '../../../core/record/tour';
import { expectationsOf, type ScaleId } from '../scales';
import type { VenueType } from '../venues/venue';

export const TOUR_FORMATS: readonly { id: TourPlan['format']; label: string }[] = [
  { id: 'headline', label: 'Headline' },
  { id: 'coheadline', label: 'Co-headline' },
  { id: 'opening', label: 'Opening act' },
  { id: 'support', label: 'Support act' },
  { id: 'promo', label: 'Promo run' },
  { id: 'residency', label: 'Residency' },
];

/** For these roles, the player needs another headliner. */
export const SHARED_FORMATS: readonly TourPlan['format'][] = ['opening', 'support', 'coheadline'];

export const TOUR_REACHES: readonly (readonly [id: TourPlan['reach'], label: string])[] = [
  ['national', 'One country'],
  ['regional', 'One region'],
  ['world', 'World'],
];

interface Scale extends TourScale {
  id: ScaleId;
  type: VenueType;
  /** The seats that artists expect if no show is booked. */
  expected: number;
}

export const TOUR_SCALES: Readonly<Record<ScaleId, Scale>> = {
  small: {
    id: 'small',
    name: 'Clubs',
    cost: 1_000,
    capacity: 500,
    type: 'club',
    expected: 1_000,
  },
  theater: {
    id: 'theater',
    name: 'Theaters',
    cost: 5_000,
    capacity: 3_000,
    type: 'theater',
    expected: 4_000,
  },
  arena: {
    id: 'arena',
    name: 'Arenas',
    cost: 25_000,
    capacity: 15_000,
    type: 'arena',
    expected: 20_000,
  },
  stadium: {
    id: 'stadium',
    name: 'Stadiums',
    cost: 100_000,
    capacity: 70_000,
    type: 'stadium',
    expected: 60_000,
  },
};

/**
 * The name of each section, its share of the seats in percent, and its price relative to the fair one. On average, the
 * prices are fair.
 */
const SECTIONS = [
  ['ga', 'General Admission', 70, 0.65],
  ['floor', 'Floor', 20, 1.2],
  ['vip', 'VIP', 8, 2.6],
  ['platinum', 'Platinum', 2, 5],
] as const;

export const fairSections = (scale: ScaleId): TicketSection[] =>
  SECTIONS.map(([id, name, pct, part]) => ({
    id,
    name,
    pct,
    price: Math.round(part * expectationsOf(scale).price),
    enabled: true,
  }));
