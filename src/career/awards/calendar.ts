import { awardWeekOfYear } from '../../core/award-year';
import { AWARD_SHOWS, type AwardShow } from './award-shows.data';
import { phaseOf } from './phase';

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/** Of a week of the game year: four make a month. */
const monthOf = (week: number): string => MONTHS[Math.min(11, Math.floor((Math.max(1, week) - 1) / 4))]!;
const weekInMonth = (week: number): string => `${monthOf(week)} wk${((Math.max(1, week) - 1) % 4) + 1}`;

/** "Feb wk2 – Apr wk1": from the first entry to the night. */
export const seasonDates = ({ submissionWeek, eventWeek }: AwardShow): string =>
  `${weekInMonth(submissionWeek)} – ${weekInMonth(eventWeek)}`;

/** In the order of their nights. */
export const SHOWS_OF_THE_YEAR = [...AWARD_SHOWS].sort((one, other) => one.eventWeek - other.eventWeek);

/** The show that matters most this week. */
export function featuredShow(week = awardWeekOfYear()): AwardShow {
  return (
    SHOWS_OF_THE_YEAR.find(({ eventWeek }) => eventWeek === week) ??
    SHOWS_OF_THE_YEAR.find((show) => phaseOf(show, week) === 'nominations') ??
    SHOWS_OF_THE_YEAR.find(({ eventWeek }) => eventWeek >= week) ??
    SHOWS_OF_THE_YEAR[0]!
  );
}

interface Status {
  text: string;
  /** Something can be done or is going on. */
  isOn: boolean;
  isTonight?: true;
}

/** How the featured show says where it is. */
export function featuredStatus(show: AwardShow, week?: number): string {
  const phase = phaseOf(show, week);
  if (phase === 'ceremony') return 'Ceremony tonight';
  if (phase === 'nominations') return 'Voting open now';
  return phase === 'open' ? 'Submissions open' : 'Upcoming season';
}

/** The same on the card of any show. */
export function cardStatus(show: AwardShow, week?: number): Status {
  const phase = phaseOf(show, week);
  if (phase === 'ceremony') return { text: 'Live tonight', isOn: true, isTonight: true };
  if (phase === 'nominations') return { text: 'Voting open', isOn: true };
  if (phase === 'open') return { text: 'Submissions open', isOn: true };
  return { text: `${monthOf(show.eventWeek)} · Wk ${show.eventWeek}`, isOn: false };
}

const FIRST_EDITION = 2024;

/** "11th": how often it was held by that year. */
export function editionOf(year: number): string {
  const edition = Math.max(1, year - FIRST_EDITION + 1);
  const rest = edition % 100;
  const ending = rest > 3 && rest < 21 ? undefined : ['st', 'nd', 'rd'][(rest % 10) - 1];
  return `${edition}${ending ?? 'th'}`;
}
