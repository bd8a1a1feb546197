import { awardWeekOfYear } from '../../core/award-year';
import { MONTHS, weekOfMonth } from '../../core/calendar';
import { ordinal } from '../../core/format';
import { AWARD_SHOWS, type AwardShow } from './award-shows.data';
import { phaseOf } from './phase';

/** The month of a week of the game year. */
const monthOf = (week: number): string => MONTHS[Math.min(11, Math.floor((Math.max(1, week) - 1) / 4))]!;

/** "Feb wk2" */
const weekInMonth = (week: number): string => `${monthOf(week)} wk${weekOfMonth(week)}`;

/** The season as text, from the first entries to the ceremony: "Feb wk2 – Apr wk1". */
export const seasonDates = ({ submissionWeek, eventWeek }: AwardShow): string =>
  `${weekInMonth(submissionWeek)} – ${weekInMonth(eventWeek)}`;

/** In the order of their ceremonies. */
export const SHOWS_OF_THE_YEAR = [...AWARD_SHOWS].sort((one, other) => one.eventWeek - other.eventWeek);

/** The show at the top of the page: the one that is closest to its ceremony. */
export function featuredShow(week = awardWeekOfYear()): AwardShow {
  return (
    SHOWS_OF_THE_YEAR.find(({ eventWeek }) => eventWeek === week) ??
    SHOWS_OF_THE_YEAR.find((show) => phaseOf(show, week) === 'nominations') ??
    SHOWS_OF_THE_YEAR.find(({ eventWeek }) => eventWeek >= week) ??
    SHOWS_OF_THE_YEAR[0]!
  );
}

/** The state of the season as text, for the show at the top. */
export function featuredStatus(show: AwardShow, week = awardWeekOfYear()): string {
  const phase = phaseOf(show, week);
  if (phase === 'ceremony') return 'Ceremony tonight';
  if (phase === 'nominations') return 'Voting open now';
  return phase === 'open' ? 'Submissions open' : 'Upcoming season';
}

interface Status {
  text: string;
  /** The season is in progress. */
  isOn: boolean;
  isTonight?: true;
}

/** The same for the card of a show. */
export function cardStatus(show: AwardShow): Status {
  const phase = phaseOf(show);
  if (phase === 'ceremony') return { text: 'Live tonight', isOn: true, isTonight: true };
  if (phase === 'nominations') return { text: 'Voting open', isOn: true };
  if (phase === 'open') return { text: 'Submissions open', isOn: true };
  return { text: `${monthOf(show.eventWeek)} · Wk ${show.eventWeek}`, isOn: false };
}

const FIRST_EDITION = 2024;

/** Which time a show takes place in this year: "11th". */
export const editionOf = (year: number): string => ordinal(Math.max(1, year - FIRST_EDITION + 1));
