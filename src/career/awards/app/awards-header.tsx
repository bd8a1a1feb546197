/*
 * Draws the header shared by the two award tabs, with a trophy button that leads to the history.
 * It keeps no state: the page says which tab is current, and taps go through `way`.
 */
import { ScreenHeader } from '../../../ui/screen-header';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { Trophy } from '../pieces/trophy';
import { way } from '../way';

type Tab = 'season' | 'cabinet';

/** The header of both tabs: the season and the player's trophies. */
export const AwardsHeader = ({ current }: { current: Tab }) => (
  <>
    <ScreenHeader title="Awards Season" trailing={<ToHistory />} />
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
  </>
);

/**
 * The button holds only a picture, so its label gives it a name for screen readers.
 */
const ToHistory = () => (
  <button
    type="button"
    aria-label="Award History"
    class="finger active:opacity-60"
    onClick={() => way.visit('history')}
  >
    <Trophy showId="grammy" size={30} />
  </button>
);
