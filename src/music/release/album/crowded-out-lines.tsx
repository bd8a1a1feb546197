import { inWeeks } from '../../../common/distance';
import { formatCompact } from '../../../core/format';
import type { Project } from '../../../core/record/project';
import { sentence } from '../../../i18n/sentence';
import { crowdedOutBy } from './crowded-out';

/** Says how many listeners this album would take from those that have a date. */
export const CrowdedOut = ({ project, weeks }: { project: Project; weeks: number }) => (
  <>
    {crowdedOutBy(project, weeks).map(({ album, weeks, alone, after }) => (
      <p key={album.id} class="small mt-1.5 break-words">
        {sentence`“${album.title}” comes out ${inWeeks(weeks)}. After this one, it would open with about ${formatCompact(after)} streams instead of ${formatCompact(alone)}.`}
      </p>
    ))}
  </>
);
