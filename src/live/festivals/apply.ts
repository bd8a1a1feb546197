/*
 * Handles the player's answer to a festival's call: apply or decline. Both paths go through
 * openEntry, so an entry can be answered just while its status is "open", and answering moves it
 * to "submitted" or "declined". Declining takes two steps, a question and then fesConfirmDecline,
 * which does the actual work.
 */
import { refuseOnBreak } from '../../common/career-guard';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { confirmSheet } from '../../shell/overlays/question';
import { fesDecisionWeek } from './calendar';
import { type Festival, fesById } from './catalogue.data';
import { fesNewsDeclined } from './desk/player-articles';
import { fesOdds } from './pull';
import { type FestivalEntry, fesEntry, moveStanding } from './record';

/** Sends the player's application if the festival still accepts any. The entry shows whether it did. */
export function fesSubmit(fid: string): void {
  const festival = fesById(fid);
  if (!festival) return;
  // The result isn't used, so a refusal can stop the application only by throwing. It therefore
  // has to come before the entry is changed.
  refuseOnBreak('performance');
  const entry = openEntry(fid);
  if (!entry) return void showToast('Closed', 'That window is not open.', 'info');
  // The entry is changed in place and not written back, so this relies on fesEntry handing out the
  // stored object. The odds are worked out once, at this moment, and kept with the application.
  Object.assign(entry, { status: 'submitted', submittedWeek: state.week, odds: fesOdds(festival) });
  showToast('Submitted', `${festival.short} — decision in week ${fesDecisionWeek(festival)}.`, 'success');
  updateUI();
}

/** Asks before the player turns a festival down, because the festival remembers it. */
export function fesDecline(fid: string): void {
  const festival = fesById(fid);
  if (!festival || !openEntry(fid)) return;
  const { name } = festival;
  confirmSheet(
    sentence`Declining costs standing with ${name}. They remember who turned them down, and it makes next year harder.`,
    () => fesConfirmDecline(fid),
    { title: `Pass on ${name}?`, yesLabel: 'Pass on it' },
  );
}

/**
 * Looks everything up again instead of trusting what fesDecline saw. A second call finds the
 * status "declined" and returns, so standing is lost once.
 */
export function fesConfirmDecline(fid: string): void {
  const festival = fesById(fid);
  // The week may have ended while the question was open.
  const entry = openEntry(fid);
  if (!festival || !entry) return;
  entry.status = 'declined';
  moveStanding(fid, -costOfPassing(festival));
  fesNewsDeclined(festival);
  showToast('Passed', `You turned down ${festival.short}.`, 'info');
  updateUI();
}

/**
 * A positive number that the caller subtracts. Paris Fashion Night, with a prestige of 85, costs
 * 2; Afro Nations, with 82, costs 1.
 */
const costOfPassing = ({ prestige }: Festival): number => (prestige >= 85 ? 2 : 1);

function openEntry(fid: string): FestivalEntry | null {
  const entry = fesEntry(fid);
  return entry?.status === 'open' ? entry : null;
}
