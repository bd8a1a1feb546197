import { type Activity, CAREER_BREAKS } from '../../../common/career-breaks.data';
import type { BreakType } from '../../../core/record/career-evolution';
import { Icon } from '../../../ui/icon';

const LABELS: Record<Activity, string> = {
  studio: 'Studio & recording',
  release: 'Music releases',
  promotion: 'Promotion',
  social: 'Social posts',
  video: 'Music videos',
  tour: 'Touring',
  performance: 'Performances',
  awards: 'Awards',
  fan: 'Fan activities',
  cinema: 'Cinema work',
};

/** Lists what the artist can't do during this type of break. */
export const Restrictions = ({ type }: { type: BreakType }) => (
  <ul class="card py-1.5">
    {Object.entries(LABELS).map(([activity, label]) => {
      const isPaused = CAREER_BREAKS[type].pauses.includes(activity as Activity);
      return (
        <li key={activity} class="flex items-center gap-3 py-2 text-[14px]">
          <Icon name={isPaused ? 'pause' : 'check'} class={`w-4 ${isPaused ? 'text-ink-3' : 'text-up'}`} />
          <span class={`flex-1 ${isPaused ? 'text-ink-2' : 'font-[620]'}`}>{label}</span>
          <span class="small">{isPaused ? 'Paused' : 'Available'}</span>
        </li>
      );
    })}
  </ul>
);
