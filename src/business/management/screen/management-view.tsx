/*
 * Frames the management page and decides what fills it. With a manager hired, the shared tab
 * selects one of three bodies; without one, the roster takes their place and the tabs are hidden.
 * The search field writes to the shared managementSearch, which the bodies consult when they
 * filter their content.
 */
import { goBack } from '../../../shell/router/path';
import { Page } from '../../../ui/page';
import { SearchField } from '../../../ui/search-field';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { useLive } from '../../../ui/use-live';
import { hired } from '../manager';
import { ActivityTab } from './activity-tab';
import { DecisionsTab } from './decisions-tab';
import { Overview } from './overview';
import { RosterTab } from './roster-tab';
import { type ManagementTab, managementSearch, managementTab, showTab } from './shown';

/**
 * Completes the placeholder, as in "Search decisions". The words differ from the tab keys, and the
 * Record type demands one for each tab.
 */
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
  const manager = hired();
  // The name needs its capital letter, since JSX would take a lowercase one for an HTML tag. The
  // selected tab has no effect on the body while nobody is hired.
  const Body = manager ? BODIES[tab] : RosterTab;
  return (
    <Page
      title="Management"
      onBack={goBack}
      backLabel="Back to World"
      top={
        <div class="grid grid-cols-1 gap-2">
          {manager && <Tabs current={tab} onChange={showTab} />}
          <SearchField
            label="Search management"
            placeholder={`Search ${manager ? SEARCHED[tab] : 'managers'}`}
            value={query}
            onInput={managementSearch.set}
          />
        </div>
      }
      id="management-screen"
      list={manager ? tab : 'team'}
    >
      <Body />
    </Page>
  );
}

function Tabs({ current, onChange }: { current: ManagementTab; onChange: (tab: ManagementTab) => void }) {
  return (
    <SegmentedTabs
      label="Management"
      tabs={[
        ['overview', 'Overview'],
        ['tasks', 'Decisions'],
        ['activity', 'Activity'],
      ]}
      current={current}
      onChange={onChange}
    />
  );
}
