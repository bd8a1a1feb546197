/*
 * Turns the festival entries of the career into appointments for this year's booked festivals,
 * leaving out one whose night is already on. Each appointment opens the detail page of its
 * festival.
 */
import { open } from '../../core/page';
import { state } from '../../core/state';
import type { Appointment } from '../../shell/features';
import { fesYear, weeksAway } from './calendar';
import { fesById } from './catalogue.data';
import { isNightOn } from './is-night-on';
import { isBooked } from './record';

/** This year's festivals that have booked the player and are still to come. */
export const bookedNights = (): Appointment[] =>
  state.fes.entries.flatMap((entry) => {
    const festival = fesById(entry.fid);
    // Starts with the festival itself, since a stored id may match nothing in the catalogue.
    // Returning an empty list below makes flatMap drop the entry.
    const isAhead = festival && entry.year === fesYear() && isBooked(entry) && !isNightOn(festival, entry);
    if (!isAhead) return [];
    return {
      name: festival.name,
      line: entry.slot ?? 'On the bill',
      icon: 'guitar',
      inWeeks: weeksAway(festival),
      go: () => open('fesOpenDetail', { id: festival.id }),
    };
  });
