/*
 * Lets the player leave the festival before the set, at the price of a no-show. `fesNightAbandon`
 * asks first and hands over `fesNightNoShow` to run on a yes, while `whyStay` blocks leaving from
 * the set onwards.
 */
import { open, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { confirmSheet } from '../../../shell/overlays/question';
import { fesNewsNight } from '../desk/night-article';
import { fesEntry, moveStanding } from '../record';
import { fesNight } from './night';
import { talkAboutNight } from './talk';

/** The reason why the player can't leave during or after the show. */
export function whyStay(): string | false {
  const step = fesNight()?.night.step;
  if (step === 'set') return 'The field is waiting for you to play.';
  return step === 'result' && 'See how your night went first.';
}

/** Asks before the player leaves the festival. */
export function fesNightAbandon(): true {
  confirmSheet(
    'Walking out before the set counts as a no-show. The festival will remember it, and the press will notice.',
    fesNightNoShow,
    { title: 'Leave the festival?', yesLabel: inSense('No-show', 'to leave'), noLabel: 'Stay' },
  );
  return true;
}

export function fesNightNoShow(): void {
  // `whyStay` is checked here too, so a call that arrives once the set has been reached changes
  // nothing.
  const here = fesNight();
  if (!here || whyStay()) return;
  const { festival, night } = here;
  // The year is passed on so that a night left over from last year updates its own entry, not a
  // newer one.
  const { fid, year, slot } = night;
  const entry = fesEntry(fid, year);
  if (entry) Object.assign(entry, { status: 'flopped', slot, result: 'no-show', score: 0 });
  moveStanding(fid, -3);
  fesNewsNight(festival, 'noshow', 0, slot);
  talkAboutNight(festival, 'noshow');
  state.fes.night = null;
  updateUI();
  open('fesOpenDetail', { id: fid });
}
