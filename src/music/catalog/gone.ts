import { isDeclined, isGone } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { sentence } from '../../i18n/sentence';
import { leakOfAlbum } from './leak-incidents';

/** The state shown for music that can't come out (again). Undefined for all other music. */
export function goneLabel(
  work: Parameters<typeof isGone>[0],
): 'Taken down' | 'Scrapped' | 'Declined' | undefined {
  if (!isGone(work)) return undefined;
  if (isDeclined(work)) return 'Declined';
  return work.status === 'scrapped' ? 'Scrapped' : 'Taken down';
}

/** The song uses a sample without permission. Its owners will probably notice soon after the release. */
export const usesUnclearedSample = ({ sampleData, hasUncleared, sampleSuiteFired }: Song): boolean =>
  Boolean(sampleData && hasUncleared && !sampleSuiteFired);

/** Explains to the player why nobody can hear this music. */
export function whyGone(work: Song | Project): string {
  if (isDeclined(work)) return sentence`${work.mateApprovalName || 'One of the artists'} said no`;
  if ('songs' in work) {
    if (work.status !== 'scrapped') return 'None of its songs can be played anymore';
    const leak = leakOfAlbum(work);
    return leak ? sentence`Scrapped after a leak · ${leak.date}` : 'Scrapped after a leak';
  }
  const sample = work.sampleData;
  return sample
    ? sentence`Uncleared sample of “${sample.songTitle}” by ${sample.artistName}`
    : 'Uncleared sample';
}
