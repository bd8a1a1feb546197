import { worded } from '../../../common/worded';
import { seeded } from '../../../core/chance';
import type { Tour } from '../../../core/record/tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { calendarOf } from '../route/tour-date';
import { shareSold } from '../ticket-sales';
import { placeOfCity } from '../venues/venue-catalogue';
import { QUEUE, QUIET } from './road.data';

/** The view from the dressing room. It stays the same all evening and differs from show to show. */
export function outside({ id, schedule }: Tour, stop: TourStop): string {
  const lines = (shareSold(stop) >= 0.5 ? QUEUE : QUIET)[weatherAt(stop)];
  const first = Math.floor(seeded(id)() * lines.length);
  const { city, venue } = stop;
  return worded(lines[(first + schedule.indexOf(stop)) % lines.length]!, { city, venue });
}

/** The typical weather at that time of the year. */
function weatherAt({ city, scheduledWeek }: TourStop): keyof typeof QUEUE {
  const { latitude } = placeOfCity(city) ?? { latitude: 45 };
  // In the southern hemisphere, the seasons are reversed.
  const month = (calendarOf(scheduledWeek).month + (latitude < 0 ? 6 : 0)) % 12;
  const north = Math.abs(latitude);
  if (north > 39.5 && (month === 11 || month < 2)) return 'cold';
  return north < 20 || (north < 46 && month >= 5 && month <= 7) ? 'hot' : 'mild';
}
