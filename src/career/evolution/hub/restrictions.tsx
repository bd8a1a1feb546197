/*
 * Lists the activities and marks each as paused or available for one type of break. The type comes
 * from the caller, not from the current career, so the list can also describe a break that hasn't
 * begun.
 */
import { type Activity, CAREER_BREAKS } from '../../../common/career-breaks.data';
import type { BreakType } from '../../../core/record/career-evolution';
import { inSense } from '../../../i18n/in-language';

/**
 * The order here is the order of the rows. An activity added to the type must get a label here, or
 * the code won't compile.
 */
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

/** What the artist can and can't do during this type of break. */
export const Restrictions = ({ type }: { type: BreakType }) => (
  <ul class="card py-1">
    {Object.entries(LABELS).map(([activity, label]) => {
      // Object.entries gives its keys as plain strings. The cast holds because LABELS has only
      // activities as keys.
      const isPaused = CAREER_BREAKS[type].pauses.includes(activity as Activity);
      return (
        <li
          key={activity}
          class="flex flex-wrap justify-between gap-x-3 border-line border-b py-2.5 text-[14px] last:border-0"
        >
          {label}
          <b class={isPaused ? 'text-verdict-modest' : 'text-up'}>
            {isPaused ? 'Paused' : inSense('Available', 'an activity')}
          </b>
        </li>
      );
    })}
  </ul>
);
