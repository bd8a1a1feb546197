import type { ComponentChildren } from 'preact';
import { useState } from 'preact/hooks';
import { formatCompact, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { showModal } from '../../../shell/overlays/modal';
import { goBack } from '../../../shell/router/path';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { Figure } from '../../../ui/figure';
import { Icon } from '../../../ui/icon';
import { ProgressBar } from '../../../ui/progress-bar';
import { ScreenHeader } from '../../../ui/screen-header';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { SongRow } from '../../../ui/song-row';
import { LISTENING, percentOf } from '../figures/normalized-platforms';
import { type Trend, trendOf } from '../figures/trend';
import { Customizer } from './customizer';
import css from './deep-dive.module.css';
import { type DeepDiveFigures, deepDiveFigures, type Subject, subjectOf } from './figures';
import {
  type AnalyticsPreferences,
  accentColour,
  analyticsPreferences,
  type DeepDiveTab,
  type Metric,
} from './preferences';
import { SERVICES } from './services.data';

const TABS = [
  ['overview', 'Overview'],
  ['tracks', 'Tracks'],
  ['platforms', 'Platforms'],
] as const;

interface DeepDiveProps {
  of: Subject['kind'];
  id: number;
  tab?: DeepDiveTab;
}

/** The figures of an album or a song for those who love them, laid out as the player likes. */
export function DeepDive({ of, id, tab: first }: DeepDiveProps) {
  const [preferences, setPreferences] = useState(analyticsPreferences);
  const [tab, setTab] = useState(first ?? preferences.defaultTab);
  const subject = subjectOf(of, id);
  const { density } = preferences;
  const customize = () =>
    showModal('Customize Deep Dive', Customizer, { onSave: () => setPreferences(analyticsPreferences()) });
  return (
    <div
      class={css.page}
      style={{ '--accent': accentColour(preferences), '--inner': density === 'compact' ? '12px' : '17px' }}
    >
      <ScreenHeader
        title="FULL DEEP DIVE"
        onBack={goBack}
        trailing={
          <button type="button" aria-label="Customize" class={css.customize} onClick={customize}>
            <Icon name="sliders" />
          </button>
        }
      />
      <div class="custom-scroll min-h-0 flex-1 px-edge" id="album-analytics-content">
        {subject ? (
          <>
            <Head subject={subject} />
            <div class={css.tabs}>
              <SegmentedTabs label="Deep dive" tabs={TABS} current={tab} onChange={setTab} />
            </div>
            <Body tab={tab} songs={subject.songs} preferences={preferences} />
          </>
        ) : (
          <EmptyState icon="compact-disc" title="Album not found." />
        )}
      </div>
    </div>
  );
}

function Head({ subject: { cover, title, type, songs } }: { subject: Subject }) {
  return (
    <div class="flex items-center gap-4 pt-2 pb-4">
      <Cover src={cover} size={84} />
      <div class="min-w-0">
        <h2 dir="auto" class="title line-clamp-3 break-words">
          {title}
        </h2>
        <p class="small mt-1">
          {type} · {tracks(songs.length)} · Personalized analytics
        </p>
      </div>
    </div>
  );
}

interface BodyProps {
  tab: DeepDiveTab;
  songs: readonly Song[];
  preferences: AnalyticsPreferences;
}

function Body({ tab, songs, preferences }: BodyProps) {
  const figures = deepDiveFigures(songs);
  if (tab === 'overview') return <Overview figures={figures} shown={preferences.metrics} />;
  if (tab === 'tracks') return <Tracks songs={figures.ranked} />;
  return <Platforms figures={figures} shown={preferences.platforms} />;
}

function Overview({ figures, shown }: { figures: DeepDiveFigures; shown: Record<Metric, boolean> }) {
  const { quality, rising, ranked } = figures;
  return (
    <>
      <div class="grid grid-cols-2 gap-2">
        {metricCards(figures)
          .filter(({ metric }) => shown[metric])
          .map(({ metric, icon, label, figure, note }) => (
            <article key={metric} class={css.panel}>
              <Icon name={icon} class={css.accent} />
              <p class="label mt-2.5 truncate">{label}</p>
              {metric === 'charts' ? (
                <p dir="auto" class="title my-1 line-clamp-2 break-words text-[16px]">
                  {figure}
                </p>
              ) : (
                <Figure size={23} class="mt-2 mb-1.5">
                  {figure}
                </Figure>
              )}
              <p class="small">{note}</p>
            </article>
          ))}
      </div>
      <Panel title="Era health" aside={<b class={css.accent}>{quality}/100</b>}>
        <ProgressBar value={quality / 100} label="Era health" colour="var(--accent)" />
        <p class="small mt-3">
          {rising >= Math.ceil(ranked.length / 2)
            ? 'This era still has strong forward momentum.'
            : 'The era is settling; another single or promotion could lift it.'}
        </p>
      </Panel>
    </>
  );
}

interface MetricCard {
  metric: Metric;
  icon: string;
  label: string;
  figure: string;
  note: string;
}

function metricCards(figures: DeepDiveFigures): MetricCard[] {
  const { streams, weekly, perDay, earnings, listeners, rising, ranked } = figures;
  const best = ranked[0];
  return [
    {
      metric: 'streams',
      icon: 'headphones',
      label: 'Total streams',
      figure: formatCompact(streams),
      note: tracks(ranked.length),
    },
    {
      metric: 'weekly',
      icon: 'calendar-week',
      label: 'This week',
      figure: formatCompact(weekly),
      note: `${formatCompact(perDay)}/day`,
    },
    {
      metric: 'earnings',
      icon: 'sack-dollar',
      label: 'Revenue',
      figure: formatMoney(earnings),
      note: 'All-time estimate',
    },
    {
      metric: 'listeners',
      icon: 'users',
      label: 'Listeners',
      figure: formatCompact(listeners),
      note: 'Estimated active audience',
    },
    {
      metric: 'growth',
      icon: 'arrow-trend-up',
      label: 'Momentum',
      figure: `${rising}/${ranked.length}`,
      note: rising > 0 ? 'tracks are rising' : 'catalog is steady',
    },
    {
      metric: 'charts',
      icon: 'trophy',
      label: 'Best track',
      figure: best?.title ?? '—',
      note: best ? `${formatCompact(best.streams)} streams` : 'No chart data',
    },
  ];
}

const TRENDS: Record<Trend, { icon: string; colour: string }> = {
  Rising: { icon: 'arrow-trend-up', colour: '#4ade80' },
  Stable: { icon: 'minus', colour: '#fbbf24' },
  Cooling: { icon: 'arrow-trend-down', colour: '#fb7185' },
};

function Tracks({ songs }: { songs: readonly Song[] }) {
  return (
    <Panel title="Track performance">
      {songs.length === 0 && <p class="small">No tracks found.</p>}
      {songs.map((song, place) => {
        const trend = trendOf(song);
        const { icon, colour } = TRENDS[trend];
        return (
          <SongRow
            key={song.id}
            rank={place + 1}
            cover={song.coverArt}
            title={song.title}
            line={`${formatCompact(song.streams)} total · ${formatCompact(song.weeklyStreams)}/wk`}
            trailing={
              <span class="text-small" style={{ color: colour }}>
                <Icon name={icon} /> {trend}
              </span>
            }
            onClick={() => open('showSongDetails', { id: song.id })}
          />
        );
      })}
    </Panel>
  );
}

interface PlatformsProps {
  figures: DeepDiveFigures;
  shown: AnalyticsPreferences['platforms'];
}

function Platforms({ figures: { platforms, streams }, shown }: PlatformsProps) {
  const services = LISTENING.filter((service) => shown[service]);
  const largest = Math.max(1, ...services.map((service) => platforms[service]));
  return (
    <Panel title="Platform performance">
      {services.length === 0 && <p class="small">Turn on at least one platform in Customize.</p>}
      <ul class="grid gap-5">
        {services.map((service) => {
          const { name, icon, colour } = SERVICES[service];
          const heard = platforms[service];
          return (
            <li key={service}>
              <p class="mb-2 flex items-center gap-2.5">
                <span class="w-5 text-center" style={{ color: colour }}>
                  <Icon name={icon} />
                </span>
                <b class="flex-1 font-[640]">{name}</b>
                <b class="figure text-[15px]">{formatCompact(heard)}</b>
              </p>
              <ProgressBar value={heard / largest} label={name} colour={colour} />
              <p class="small mt-1.5">{percentOf(heard, streams)}% of album streams</p>
            </li>
          );
        })}
      </ul>
    </Panel>
  );
}

interface PanelProps {
  title: string;
  aside?: ComponentChildren;
  children: ComponentChildren;
}

function Panel({ title, aside, children }: PanelProps) {
  return (
    <section class={`${css.panel} mt-2`}>
      <div class="mb-3 flex items-baseline justify-between">
        <h3 class="title text-[17px]">{title}</h3>
        {aside}
      </div>
      {children}
    </section>
  );
}

const tracks = (songs: number): string => `${songs} ${songs === 1 ? 'track' : 'tracks'}`;
