import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { way } from '../way';

type Tab = 'season' | 'cabinet';

/** What there is to win, and what was won. */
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
