import { isDeclined, isGone } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { asNamed, inSense } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';

/** The state shown for music that can't come out (again). Undefined for all other music. */
export function goneLabel(work: Parameters<typeof isGone>[0]): string | undefined {
  if (!isGone(work)) return undefined;
  return isDeclined(work) ? inSense('Declined', 'a song') : 'Taken down';
}

/** The song uses a sample without permission. Its owners will probably notice soon after the release. */
export const usesUnclearedSample = ({ sampleData, hasUncleared, sampleSuiteFired }: Song): boolean =>
  Boolean(sampleData && hasUncleared && !sampleSuiteFired);

/** Explains to the player why nobody can hear this music. */
export function whyGone(work: Song | Project): string {
  if (isDeclined(work)) {
    return work.mateApprovalName
      ? sentence`${asNamed(work.mateApprovalName)} said no`
      : 'One of the artists said no';
  }
  if ('songs' in work) return 'None of its songs can be played anymore';
  const sample = work.sampleData;
  return sample
    ? sentence`Uncleared sample of “${sample.songTitle}” by ${asNamed(sample.artistName)}`
    : 'Uncleared sample';
}
