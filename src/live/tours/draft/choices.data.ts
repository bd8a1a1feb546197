import type { TicketSection, TourPlan, TourScale } from '../../../core/record/tour';
import type { ScaleId } from '../scales';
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

export const TOUR_REACHES: readonly TourPlan['reach'][] = ['national', 'regional', 'world'];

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

/** The sections of a new plan. On average, a seat costs what people like to pay in a club. */
export const FIRST_SECTIONS: readonly TicketSection[] = [
  { id: 'ga', name: 'General Admission', pct: 70, price: 16, enabled: true },
  { id: 'floor', name: 'Floor', pct: 20, price: 30, enabled: true },
  { id: 'vip', name: 'VIP', pct: 8, price: 65, enabled: true },
  { id: 'platinum', name: 'Platinum', pct: 2, price: 125, enabled: true },
];
