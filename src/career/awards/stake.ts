/*
 * Turns the phase of an award show and the player's entries there into short texts and
 * appointments. `seasonThisWeek` picks one show and leaves the wording of its stake to `stakeAt`,
 * while `nightsAhead` counts the same nominations for shows between shortlist and ceremony.
 * Nothing is stored here, so the results follow the current week and entries.
 */
import { inWeeks } from '../../common/distance';
import { awardWeekOfYear } from '../../core/award-year';
import { open } from '../../core/page';
import { sentence } from '../../i18n/sentence';
import type { Appointment } from '../../shell/features';
import type { AwardShow } from './award-shows.data';
import { SHOWS_OF_THE_YEAR } from './calendar';
import { activeEntries, isEntered } from './entries';
import { isSubmissionOpen, phaseOf } from './phase';

const counted = (count: number, one: string, many: string): string => `${count} ${count === 1 ? one : many}`;

const nominationsAt = (show: AwardShow): number =>
  activeEntries(show).filter(({ status }) => status === 'nominated').length;

/** What the player is waiting for at a show, and until when. Empty if nothing. */
export function stakeAt(show: AwardShow): string {
  const phase = phaseOf(show);
  if (phase === 'open') {
    const { length } = activeEntries(show);
    const weeks = show.nomWeek - awardWeekOfYear();
    return length > 0 ? `${counted(length, 'entry', 'entries')}, shortlist ${inWeeks(weeks)}` : '';
  }
  const count = nominationsAt(show);
  // Entries that are still pending or were rejected don't count once submissions have closed.
  if (count === 0) return '';
  const nominations = counted(count, 'nomination', 'nominations');
  return phase === 'ceremony'
    ? `Tonight: ${nominations}`
    : `${nominations}, ceremony ${inWeeks(show.eventWeek - awardWeekOfYear())}`;
}

/** Ceremonies at which the player is nominated. */
export const nightsAhead = (): Appointment[] =>
  SHOWS_OF_THE_YEAR.filter((show) => phaseOf(show) === 'nominations' && nominationsAt(show) > 0).map(
    (show) => ({
      name: show.shortName || show.name,
      line: counted(nominationsAt(show), 'nomination', 'nominations'),
      icon: 'trophy',
      inWeeks: show.eventWeek - awardWeekOfYear(),
      go: () => open('openAwardDetail', { showId: show.id }),
    }),
  );

/**
 * The most important fact of the week: first the player's next ceremony, then open entries, then nominations to come.
 */
export function seasonThisWeek(): string {
  // `find` takes the first match, so the order of `SHOWS_OF_THE_YEAR` decides which night is told.
  const night = SHOWS_OF_THE_YEAR.find((show) => nominationsAt(show) > 0);
  if (night) return stakeAt(night);
  // This local `open` hides the imported function of the same name for the rest of the function.
  const open = SHOWS_OF_THE_YEAR.filter((show) => isSubmissionOpen(show));
  const free = open.filter((show) => !isEntered(show));
  if (free.length > 1) return sentence`${free.length} shows are taking entries`;
  // Exactly one show is left here. It goes before shows already entered: with the ACAs entered and
  // the Gramophones not, the Gramophones are named.
  if (free[0]) return `Entries open: ${free[0].shortName}`;
  // Any show still open has been entered by now, so the first one tells its wait.
  return open[0] ? stakeAt(open[0]) : '';
}
