import type { Tour } from '../../core/record/tour';
import { TOUR_PRODUCTION, TOUR_TRANSPORT, type TourStaffRole } from './equipment.data';

type Equipped = Pick<Tour, 'setup'>;

const transportOf = ({ setup }: { setup: Pick<Tour['setup'], 'transport'> }) =>
  TOUR_TRANSPORT.find(({ id }) => id === setup.transport) ?? TOUR_TRANSPORT[0];

/** The morale that the crew loses with each show. */
export const moraleLost = (tour: { setup: Pick<Tour['setup'], 'transport'> }): number =>
  Math.max(2, Math.floor(transportOf(tour).fatigue / 4));

export const productionOf = ({ setup }: Equipped) =>
  TOUR_PRODUCTION.find(({ id }) => id === setup.production) ?? TOUR_PRODUCTION[0];

/** How many more people come because of the effects, as a share of the seats. */
export const drawOfEffects = (tour: Equipped): number => Math.max(0, productionOf(tour).buzzBonus - 1) * 0.12;

/** With very low morale, fewer people come. */
export const drawOfMorale = ({ morale }: Pick<Tour, 'morale'>): number => (morale < 30 ? 0.8 : 1);

export const hasStaff = ({ setup }: Equipped, role: TourStaffRole): boolean => setup.staff.includes(role);

/** The energy that a show costs. Comfortable travel saves some. */
export const getTourShowEnergyCost = (tour: { setup: Pick<Tour['setup'], 'transport'> }): number =>
  Math.max(8, 10 + Math.floor(transportOf(tour).fatigue / 2));

/** The most shows in a week. Long tours from older careers allow more. */
export function getTourWeeklyShowLimit({
  schemaVersion = 0,
  schedule,
}: Pick<Tour, 'schemaVersion' | 'schedule'>): number {
  if (schemaVersion >= 3 || schedule.length < 6) return 2;
  if (schedule.length < 10) return 3;
  return schedule.length < 16 ? 4 : 5;
}
