import { formatNumber } from '../../core/format';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { confirmSheet } from '../../shell/overlays/question';
import { checkRehearsal, rehearsalPrice, rehearse } from './rehearsal';

/** Offers a rehearsal for the tour or for the plan. It is the only thing that is paid during planning. */
export function askToRehearse(): void {
  const { tour, tourDraft } = state;
  const show = tour.active ? tour : tourDraft;
  if (!show) return;
  checkRehearsal(show);
  confirmSheet(
    sentence`$${formatNumber(rehearsalPrice(show).cash)} and 10 energy. Each level adds 3 review points, up to 9. One session per game week.`,
    rehearse,
    { title: 'Rehearse your show', yesLabel: 'Book rehearsal', noLabel: 'Not now', danger: false },
  );
}
