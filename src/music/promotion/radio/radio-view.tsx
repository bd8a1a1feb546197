import { useEffect, useState } from 'preact/hooks';
import { whenAtRest } from '../../../ui/at-rest';
import { ScreenHeader } from '../../../ui/screen-header';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { useLive } from '../../../ui/use-live';
import { ChartTab } from './chart-tab';
import { OnAirTab } from './on-air-tab';
import { SignalBars } from './pieces';
import css from './radio.module.css';
import { StationsTab } from './stations-tab';
import { type RadioTab, switchRadioTab, tunedIn } from './tuned-in';

const TABS = {
  stations: { name: 'Stations', Page: StationsTab },
  airplay: { name: 'On Air', Page: OnAirTab },
  charts: { name: 'Chart', Page: ChartTab },
} as const satisfies Record<RadioTab, object>;

const NAMES = Object.entries(TABS).map(([tab, { name }]) => [tab as RadioTab, name] as const);

export function RadioView() {
  const { tab } = useLive(tunedIn);
  const [moves, setMoving] = useState(false);
  useEffect(() => whenAtRest(() => setMoving(true)), []);
  const { Page } = TABS[tab];
  return (
    <div class={css.page}>
      <ScreenHeader
        title="Radio"
        trailing={
          <>
            <SignalBars lit={4} colour="var(--color-up)" />
            <b class="figure text-[15px] text-ink">88.7 FM</b>
          </>
        }
      />
      <div class="px-edge pb-2">
        <SegmentedTabs label="Radio" tabs={NAMES} current={tab} onChange={switchRadioTab} />
      </div>
      <div key={tab} class={`custom-scroll ${css.content} ${moves ? css.moves : ''}`}>
        <Page />
      </div>
    </div>
  );
}
