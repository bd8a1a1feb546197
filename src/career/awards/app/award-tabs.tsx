/*
 * Draws the two award tabs. The current one is given by the caller, and a tap only asks `way` to
 * go elsewhere.
 */
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { way } from '../way';

type Tab = 'season' | 'cabinet';

/** Tabs for the season and for the player's trophies. */
export const AwardTabs = ({ current }: { current: Tab }) => (
  <div class="px-edge pt-1 pb-4">
    <SegmentedTabs<Tab>
      label="Awards"
      tabs={[
        ['season', 'This season'],
        ['cabinet', 'Trophy Room'],
      ]}
      current={current}
      onChange={(tab) => way.goToTab(tab)}
    />
  </div>
);
