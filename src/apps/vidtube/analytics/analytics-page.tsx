import { formatCompact } from '../../../core/format';
import { live } from '../../../core/live';
import { useTopOf } from '../../../shell/phone/app-pages';
import { useLive } from '../../../ui/use-live';
import { PageBar } from '../pieces/page-bar';
import { Tabs } from '../pieces/tabs';
import { weeklyGains, weeklyHours, weeklySubscribers, weeksShown } from './figures';
import { Overview, WeeklyViews } from './overview';
import { TopVideos } from './top-videos';
import { WeekBars } from './week-bars';

const TABS = [
  ['overview', 'Overview'],
  ['charts', 'Charts'],
  ['videos', 'Videos'],
] as const;

/** Remembered until the game is closed. */
const chosen = live<(typeof TABS)[number][0]>('overview');

export function AnalyticsPage() {
  const tab = useLive(chosen);
  const weeks = weeksShown().length;
  useTopOf(tab);
  return (
    <>
      <PageBar title="Channel Analytics">
        <span class="small">Last {weeks} wks</span>
      </PageBar>
      <Tabs tabs={TABS} current={tab} onChange={chosen.set} label="Channel Analytics" isRed />
      <div class="px-edge pt-3">
        {tab === 'overview' && <Overview />}
        {tab === 'charts' && <Charts />}
        {tab === 'videos' && <TopVideos />}
      </div>
    </>
  );
}

const Charts = () => (
  <div class="grid gap-2">
    <WeeklyViews />
    <WeekBars
      title="Weekly Revenue"
      points={weeklyGains('revenue')}
      colour="#f5b83d"
      write={(dollars) => `$${formatCompact(dollars)}`}
    />
    <WeekBars
      title="Subscriber Growth"
      points={weeklySubscribers()}
      colour="var(--color-up)"
      write={(people) => `${formatCompact(people)} subs`}
    />
    <WeekBars
      title="Est. Watch Hours"
      points={weeklyHours()}
      colour="#a78bfa"
      write={(hours) => `${formatCompact(hours)}h`}
    />
  </div>
);
