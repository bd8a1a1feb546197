import { open } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { atWork } from '../manager';
import { canWorkOn, targetWith } from '../work/campaign-target';
import { timingAdvice } from './timing';

/** Leads to where the player sets the date themselves, with the manager's advice filled in where there is room for it. */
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
  if (target.type === 'song') open('promptReleaseDate', { id, weeks: advice.weeks });
  else open('openAlbumReleaseSetup', { id });
}
