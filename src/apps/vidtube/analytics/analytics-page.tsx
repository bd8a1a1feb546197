/*
 * Shows the channel's figures under three tabs and remembers which one was open. The tab bar
 * writes the choice to a live value outside the component, and the page reads it back with
 * `useLive`, so the choice outlasts a visit to another page. Nothing is cached here: the figures
 * are worked out from the career whenever a tab is drawn.
 */
import { formatCompact, formatMoney } from '../../../core/format';
import { live } from '../../../core/live';
import { useTopOf } from '../../../shell/phone/app-pages';
import { ProgressBar } from '../../../ui/progress-bar';
import { RowText } from '../../../ui/row-text';
import { SectionTitle } from '../../../ui/section-title';
import { useLive } from '../../../ui/use-live';
import { PageBar } from '../pieces/page-bar';
import { Tabs } from '../pieces/tabs';
import { VideoThumb } from '../pieces/video-thumb';
import { way } from '../way';
import css from './analytics.module.css';
import { topVideos, weeklyGains, weeklyHours, weeklySubscribers, weeksShown } from './figures';
import { Overview, WeeklyViews } from './overview';
import { WeekBars } from './week-bars';

/**
 * The first word of each pair is the value that is stored and compared, the second is what the
 * player reads. `as const` keeps the first words as exact types, and `chosen` takes its type from
 * them, so a misspelt tab doesn't compile.
 */
const TABS = [
  ['overview', 'Overview'],
  ['charts', 'Charts'],
  ['videos', 'Videos'],
] as const;

/** Remembered until the game is closed. */
const chosen = live<(typeof TABS)[number][0]>('overview');

export function AnalyticsPage() {
  const tab = useLive(chosen);
  // Counts the stored weeks, at most eight. A young career with three weeks reads "Last 3 wks".
  const weeks = weeksShown().length;
  useTopOf(tab);
  return (
    <>
      <PageBar isOnly title="Channel Analytics">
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

/**
 * Views, revenue and hours are differences between neighbouring weeks, while subscribers are shown
 * as stored for each week. Eight weeks therefore give seven bars in the former charts and eight in
 * the latter.
 */
const Charts = () => (
  <div class="grid gap-2">
    <WeeklyViews />
    <WeekBars title="Weekly Revenue" points={weeklyGains('revenue')} colour="#f5b83d" write={formatMoney} />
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

/**
 * `share` is a whole percentage but the bar takes a fraction: 300 of 1,200 views give 25 and a bar
 * of 0.25. The `$` before a brace in the text is a printed dollar sign.
 */
function TopVideos() {
  const videos = topVideos();
  return (
    <>
      <SectionTitle title="Top Performing Videos" />
      {videos.length === 0 && <p class="py-8 text-center text-ink-2">No videos uploaded yet.</p>}
      <ol>
        {videos.map(({ video, share }, place) => (
          <li key={video.id} class={css.top}>
            <b class={css.place}>{place + 1}</b>
            <span class="w-[112px] shrink-0">
              <VideoThumb video={video} />
            </span>
            <RowText onClick={() => way.visit('watch', { id: video.id })}>
              <span dir="auto" class="block truncate font-[640] text-[14px]">
                {video.title}
              </span>
              <span class="small block">
                {formatCompact(video.views)} views • ${formatCompact(video.revenue)} earned
              </span>
              <ProgressBar value={share / 100} class="mt-2 mb-1 h-1!" />
              <span class="flex flex-wrap justify-between gap-x-2 text-[11px] text-ink-3">
                <span>{share}% of channel views</span>
                {video.monetized ? <span class="text-up">Monetized</span> : <span>Not monetized</span>}
              </span>
            </RowText>
          </li>
        ))}
      </ol>
    </>
  );
}
