import { open } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { goBack } from '../../../shell/router/path';
import { atWork } from '../manager';
import { canWorkOn, targetWith } from '../work/campaign-target';
import { timingAdvice } from './timing';

/** Leaves the manager and opens the screen for setting a release date, with their suggestion filled in if possible. */
export function openScheduler(key: string): void {
  const target = targetWith(key);
  const advice = target && atWork() && canWorkOn(target) ? timingAdvice(target) : null;
  if (!target || !advice?.ready) {
    throw new Refusal(
      'Release date unavailable',
      'Finish the release or restore your manager contract, then try again.',
    );
  }
  const { id } = target.work;
  goBack();
  if (target.type === 'song') open('promptReleaseDate', { id, weeks: advice.weeks });
  else open('openAlbumReleaseSetup', { id });
}
