import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { type NightOutlook, playAhead } from '../ahead';
import { sumOf } from '../tickets/cents';
import type { TourDraft } from './draft';
import { tourFrom } from './launch';

export interface TourOutlook {
  nights: readonly NightOutlook[];
  seats: number;
  sold: number;
  net: number;
  fans: number;
}

/** A forecast for the plan, made with the real rules for sales and shows, without merch. */
export function outlook(plan: TourDraft): TourOutlook {
  const inOrder = [...plan.stops].sort((one, other) => one.scheduledWeek - other.scheduledWeek);
  const nights = playAhead(tourFrom(plan)).map((night, place) => ({ ...night, id: inOrder[place]!.id }));
  return {
    nights,
    seats: sumOf(nights, ({ seats }) => seats),
    sold: sumOf(nights, ({ sold }) => sold),
    net: sumOf(nights, ({ net }) => net),
    fans: sumOf(nights, ({ fans }) => fans),
  };
}

const last = careerMemory<{ from: readonly unknown[]; outlook: TourOutlook } | null>(() => null);

/**
 * The same for screens. The result is kept as long as nothing important changes, because several components ask for it
 * at every letter typed.
 */
export function outlookNow(plan: TourDraft): TourOutlook {
  const { stops, lineup, ticketTiers, scale, format, setlistOrder, staff, production } = plan;
  const { week, fans, buzz, liveReputation, songs, label } = state;
  const from = [
    stops,
    lineup,
    ticketTiers,
    scale,
    format,
    setlistOrder,
    staff,
    production,
    week,
    fans,
    buzz,
    liveReputation,
    songs,
    label,
  ];
  const known = last.value;
  if (known?.from.every((value, index) => value === from[index])) return known.outlook;
  const fresh = outlook(plan);
  last.set({ from, outlook: fresh });
  return fresh;
}
