/*
 * Draws the radio page with its three tabs. The current tab lives in tunedIn, outside the
 * component, so other code can switch it while the page is open.
 */
import { useEffect, useState } from 'preact/hooks';
import { whenAtRest } from '../../../ui/at-rest';
import { Page } from '../../../ui/page';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { useLive } from '../../../ui/use-live';
import { ChartTab } from './chart-tab';
import { OnAirTab } from './on-air-tab';
import { SignalBars } from './pieces';
import css from './radio.module.css';
import { StationsTab } from './stations-tab';
import { type RadioTab, switchRadioTab, tunedIn } from './tuned-in';

/**
 * The order here is the order of the tabs on the page. The type check fails if a RadioTab has no
 * entry.
 */
const TABS = {
  stations: { name: 'Stations', Body: StationsTab },
  airplay: { name: 'On Air', Body: OnAirTab },
  charts: { name: 'Chart', Body: ChartTab },
} as const satisfies Record<RadioTab, object>;

const NAMES = Object.entries(TABS).map(([tab, { name }]) => [tab as RadioTab, name] as const);

export function RadioView() {
  const { tab } = useLive(tunedIn);
  // Stays false until the page is at rest, so the class for movement is missing from the first
  // render and comes once, later.
  const [moves, setMoving] = useState(false);
  useEffect(() => whenAtRest(() => setMoving(true)), []);
  const { Body } = TABS[tab];
  return (
    <Page
      title="Radio"
      trailing={
        <>
          <SignalBars lit={4} colour="var(--color-up)" />
          <b class="figure text-[15px] text-ink">88.7 FM</b>
        </>
      }
      top={<SegmentedTabs label="Radio" tabs={NAMES} current={tab} onChange={switchRadioTab} />}
      list={tab}
    >
      <div class={moves ? css.moves : ''}>
        <Body />
      </div>
    </Page>
  );
}
