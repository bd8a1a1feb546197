/*
 * Describes playing at tonight's award show as one choice, at the offer's own price, and accepts
 * directly without drawing the card.
 */
import type { Ideas } from '../../../testing/choice';
import { AWARD_SHOWS } from '../../career/awards/award-shows.data';
import { isNightAhead } from '../../career/awards/night/ceremony';
import { acceptAwardPerformance, isBooked, PERFORMANCE } from './performance';

const showTonight = () => AWARD_SHOWS.find((show) => isNightAhead(show));

export const choices: Ideas = {
  'play at an award show': () => {
    const show = showTonight();
    // For artists without a nomination, isBooked may draw luck again on each call.
    if (!show || !isBooked(show)) return;
    return {
      on: show.name,
      price: PERFORMANCE,
      isOnce: true,
      tap: () => acceptAwardPerformance(show),
    };
  },
};
