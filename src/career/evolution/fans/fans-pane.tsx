/*
 * Shows the artist's fans as a loyalty ring, one card row for each loyalty tier, and a list of
 * community activities to tap. The numbers come from two sources: loyalty and tier sizes are read
 * from the stored fanbase, while the total they are measured against comes from fansNow(). Nothing
 * is changed here. A tap hands the activity's id to cvtFanCommunityAction, which does the work and
 * throws when it refuses.
 */
import { formatCompact } from '../../../core/format';
import { ProgressBar } from '../../../ui/progress-bar';
import { ProgressRing } from '../../../ui/progress-ring';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { fansNow } from '../fanbase';
import { PaneHead } from '../pane-head';
import { cvtEnsureCareerEvolution } from '../record';
import { inPercent } from '../words';
import { cvtFanCommunityAction, FAN_ACTIVITIES, type FanActivityId } from './community';

/**
 * Each id is also the name of a field in the stored fanbase, and `as const` keeps the ids literal
 * so that fanbase[id] type-checks. The rows appear in this order.
 */
const TIERS = [
  {
    id: 'superfans',
    name: 'Superfans',
    colour: '#f472b6',
    line: 'Buy, share and defend every era',
  },
  { id: 'core', name: 'Core fans', colour: '#a78bfa', line: 'Return for most releases' },
  { id: 'casual', name: 'Casual listeners', colour: '#60a5fa', line: 'Reach that can be converted' },
] as const;

/** The artist's fans, and activities for them. */
export function FansPane() {
  const { fanbase } = cvtEnsureCareerEvolution();
  // At least 1, so that an artist without fans gets shares of 0 / 1 = 0 instead of NaN. The same
  // number is the key of the activities card, which is therefore built anew whenever the total
  // changes.
  const fans = Math.max(1, fansNow());
  return (
    <>
      <PaneHead caption="FEATURE 5" title="Fanbase Communities">
        Your audience now has loyalty tiers. Community actions turn casual listeners into durable supporters.
      </PaneHead>
      <section class="card flex items-center justify-between gap-3">
        <h3 class="font-[680]">Community loyalty</h3>
        <ProgressRing
          size={62}
          thickness={6}
          parts={[{ share: fanbase.loyalty / 100, colour: 'var(--color-violet-light)' }]}
        >
          <b class="bar-text figure text-[15px]">{Math.round(fanbase.loyalty)}%</b>
        </ProgressRing>
      </section>
      <ul class="card mt-2 py-1">
        {TIERS.map(({ id, name, colour, line }) => {
          // The stored tier can be larger than the current total, so the share stops at 1: 600
          // casual listeners among 500 fans would be 1.2. The count in the row is not capped.
          const share = Math.min(1, fanbase[id] / fans);
          return (
            <li key={id} class="border-line border-b py-3 last:border-0">
              <p class="mb-2 flex items-baseline justify-between gap-3">
                <b class="font-[680]">{name}</b>
                <b class="figure text-[17px]">{formatCompact(fanbase[id])}</b>
              </p>
              <ProgressBar value={share} colour={colour} />
              <p class="small mt-2">
                {line} · {inPercent(share)}
              </p>
            </li>
          );
        })}
      </ul>
      <SectionTitle title="Community activities" />
      {/* The second half of a double tap must not pay again. */}
      <div key={fans} class="card rests-first py-1">
        {(Object.keys(FAN_ACTIVITIES) as FanActivityId[]).map((id) => {
          const { title, icon, line } = FAN_ACTIVITIES[id];
          // The row stays tappable while an activity is resting or too expensive, because
          // cvtFanCommunityAction makes those checks itself.
          return (
            <SheetRow
              key={id}
              icon={icon}
              value={title}
              line={line}
              onClick={() => cvtFanCommunityAction(id)}
            />
          );
        })}
      </div>
    </>
  );
}
