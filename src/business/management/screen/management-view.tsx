import { useState } from 'preact/hooks';
import { managerQuestions } from '../../../common/manager-questions';
import { Icon } from '../../../ui/icon';
import { ScreenHeader } from '../../../ui/screen-header';
import { SearchField } from '../../../ui/search-field';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { useLive } from '../../../ui/use-live';
import { hired } from '../manager';
import { ActivityTab } from './activity-tab';
import { DecisionsTab } from './decisions-tab';
import { Overview } from './overview';
import { RosterTab } from './roster-tab';
import { type ManagementTab, managementSearch, managementTab, showTab } from './shown';

const SEARCHED: Record<ManagementTab, string> = {
  overview: 'dashboard',
  tasks: 'decisions',
  activity: 'activity',
};
const BODIES = { overview: Overview, tasks: DecisionsTab, activity: ActivityTab };

/** The page about the player's manager or, without one, about all who can be hired. */
export function ManagementView() {
  const tab = useLive(managementTab);
  const query = useLive(managementSearch);
  const [wantsSearch, setWantsSearch] = useState(false);
  const searches = wantsSearch || query !== '';
  const manager = hired();
  const Body = manager ? BODIES[tab] : RosterTab;
  const toggleSearch = () => {
    managementSearch.set('');
    setWantsSearch(!searches);
  };
  return (
    <div id="management-screen" class="flex h-full flex-col bg-night">
      <ScreenHeader
        title="Management"
        trailing={manager && <SearchButton isOn={searches} onClick={toggleSearch} />}
      />
      <div class="grid grid-cols-1 gap-2 px-edge pb-2">
        {manager && <Tabs current={tab} onChange={showTab} />}
        {(!manager || searches) && (
          <SearchField
            label={`Search ${manager ? SEARCHED[tab] : 'managers'}`}
            value={query}
            onInput={managementSearch.set}
          />
        )}
      </div>
      <div key={manager ? tab : 'team'} class="custom-scroll min-h-0 flex-1 px-edge pb-8!">
        <Body />
      </div>
    </div>
  );
}

function Tabs({ current, onChange }: { current: ManagementTab; onChange: (tab: ManagementTab) => void }) {
  const waiting = managerQuestions();
  return (
    <SegmentedTabs
      label="Management"
      tabs={[
        ['overview', 'Overview'],
        ['tasks', waiting > 0 ? `Decisions · ${waiting}` : 'Decisions'],
        ['activity', 'Activity'],
      ]}
      current={current}
      onChange={onChange}
    />
  );
}

const SearchButton = ({ isOn, onClick }: { isOn: boolean; onClick: () => void }) => (
  <button
    type="button"
    aria-label="Search management"
    aria-pressed={isOn}
    class="-mr-3 grid size-11 place-items-center text-[16px] text-ink-2 active:text-ink aria-pressed:text-violet-light"
    onClick={onClick}
  >
    <Icon name={isOn ? 'xmark' : 'magnifying-glass'} />
  </button>
);
