import { type Activity, CAREER_BREAKS } from '../../../common/career-breaks.data';
import type { BreakType } from '../../../core/record/career-evolution';
import { SheetRow } from '../../../ui/sheet-row';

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
export function Restrictions({ type }: { type: BreakType }) {
  const isPaused = (activity: string) => CAREER_BREAKS[type].pauses.includes(activity as Activity);
  const named = (paused: boolean) =>
    Object.entries(LABELS)
      .flatMap(([activity, label]) => (isPaused(activity) === paused ? label : []))
      .join(', ');
  return (
    <div class="card py-1">
      {named(false) && <SheetRow icon="check" value="What you can still do" line={named(false)} />}
      <SheetRow icon="pause" value="On hold" line={named(true)} />
    </div>
  );
}
