import { untilWeekOfYear } from '../../common/distance';
import { awardWeekOfYear } from '../../core/award-year';
import { AWARD_SHOWS, type AwardShow } from './award-shows.data';
import { isNightAhead } from './night/ceremony';
import { phaseOf } from './phase';

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** The month of a week of the game year. */
const monthOf = (week: number): string => MONTHS[Math.min(11, Math.floor((Math.max(1, week) - 1) / 4))]!;

/** The season as text, from the first entries to the ceremony: "Feb – Apr". */
export const seasonDates = ({ submissionWeek, eventWeek }: AwardShow): string =>
  `${monthOf(submissionWeek)} – ${monthOf(eventWeek)}`;

/** In the order of their ceremonies. */
export const SHOWS_OF_THE_YEAR = [...AWARD_SHOWS].sort((one, other) => one.eventWeek - other.eventWeek);

/** The show at the top of the page: the one that is closest to its ceremony. */
export function featuredShow(): AwardShow {
  return (
    SHOWS_OF_THE_YEAR.find((show) => isNightAhead(show)) ??
    SHOWS_OF_THE_YEAR.find((show) => phaseOf(show) === 'nominations') ??
    SHOWS_OF_THE_YEAR.find(({ eventWeek }) => eventWeek > awardWeekOfYear()) ??
    SHOWS_OF_THE_YEAR[0]!
  );
}

interface Status {
  text: string;
  /** The season is in progress. */
  isOn: boolean;
  isTonight?: true;
}

/** The state of the season as text, for the show at the top. */
export function featuredStatus(show: AwardShow): string {
  const phase = phaseOf(show);
  if (isNightAhead(show)) return 'Ceremony tonight';
  if (phase === 'nominations') return 'Voting open now';
  return phase === 'open' ? 'Submissions open' : 'Upcoming season';
}

/** The same for the card of a show. */
export function cardStatus(show: AwardShow): Status {
  const phase = phaseOf(show);
  if (isNightAhead(show)) return { text: 'Live tonight', isOn: true, isTonight: true };
  if (phase === 'ceremony') return { text: 'Season Closed', isOn: false };
  if (phase === 'nominations') return { text: 'Voting open', isOn: true };
  if (phase === 'open') return { text: 'Submissions open', isOn: true };
  return { text: `${monthOf(show.eventWeek)} · ${untilWeekOfYear(show.eventWeek)}`, isOn: false };
}

const FIRST_EDITION = 2024;

/** Which time a show takes place in this year: "11th". */
export function editionOf(year: number): string {
  const edition = Math.max(1, year - FIRST_EDITION + 1);
  const rest = edition % 100;
  const ending = rest > 3 && rest < 21 ? undefined : ['st', 'nd', 'rd'][(rest % 10) - 1];
  return `${edition}${ending ?? 'th'}`;
}
