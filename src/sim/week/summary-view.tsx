import { useRef, useState } from 'preact/hooks';
import { monthInFull } from '../../core/calendar';
import { formatCompact, formatNumber, withSign } from '../../core/format';
import { CountUp } from '../../ui/count-up';
import { Cover } from '../../ui/cover';
import { Figure } from '../../ui/figure';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { Pill } from '../../ui/pill';
import { ProgressRing } from '../../ui/progress-ring';
import { RowText } from '../../ui/row-text';
import { closeSummary, eventText, leaveFor, type Share, type WeekSummary, weekSummary } from './end-of-week';
import { NewPlaques, tellsOfPlaques } from './new-plaques';
import css from './summary.module.css';
import type { EventKind, EventLine } from './week';

const dollars = (amount: number): string => `$${formatCompact(Math.floor(amount))}`;

/** The week in review: what the player plays for. */
export function SummaryView() {
  const summary = weekSummary.value;
  if (!summary) return null;
  return (
    <div class={css.page}>
      <div class={css.scroll}>
        <Header summary={summary} />
        <Revenue summary={summary} />
        <News events={summary.events} />
        <NewPlaques events={summary.events} />
        <TopPerformer top={summary.top} />
        {summary.missing && <Missing>{summary.missing}</Missing>}
        <Figures summary={summary} />
        <Analytics summary={summary} />
        <Events events={summary.events.filter((line) => !line.isNews && !tellsOfPlaques(line))} />
      </div>
      <div class="thumb-dock">
        <MainButton onClick={closeSummary}>Continue Career</MainButton>
      </div>
    </div>
  );
}

/** It reviews the week that is over; the career stands in the next one. */
function Header({ summary: { week, date } }: { summary: WeekSummary }) {
  return (
    <header class="flex items-start justify-between gap-3 large-text:flex-col-reverse">
      <div>
        <p class="label">Week in Review</p>
        <h1 class="figure mt-1.5 text-[40px]">
          #<span id="summary-week-num">{week - 1}</span>
        </h1>
        <p id="summary-date" class="small mt-1">
          {monthInFull(date)}
        </p>
      </div>
      <Pill dot="var(--color-up)">Week Complete</Pill>
    </header>
  );
}

function Revenue({ summary: { revenue, income, labelCut, netWorth } }: { summary: WeekSummary }) {
  const sources = income.filter(({ amount }) => amount > 0);
  return (
    <section class="mt-5">
      <div class="flex items-baseline justify-between gap-x-3 large-text:flex-wrap">
        <h2 class="small">Total Revenue This Week</h2>
        <p class="small text-ink-3">
          Net Worth <b id="summary-networth">{dollars(netWorth)}</b>
        </p>
      </div>
      <p class="mt-2">
        <Figure
          id="summary-revenue"
          size={56}
          counting={
            <>
              $<CountUp to={revenue} duration={1_500} format={formatNumber} />
            </>
          }
        >
          {`$${formatNumber(revenue)}`}
        </Figure>
      </p>
      <div id="summary-income-pills" class="mt-3 flex flex-wrap gap-1.5">
        {sources.map(({ label, amount, colour }) => (
          <Pill key={label} dot={colour}>
            {label} {dollars(amount)}
          </Pill>
        ))}
        {labelCut > 0 && <Pill dot="var(--color-down)">Your label −{dollars(labelCut)}</Pill>}
      </div>
    </section>
  );
}

function TopPerformer({ top }: { top: WeekSummary['top'] }) {
  return (
    <section class={`card ${css.top}`}>
      {top?.coverArt && <img src={top.coverArt} alt="" class={`${css.glow} picture-glow`} />}
      {top ? (
        <Cover src={top.coverArt} size={76} />
      ) : (
        <span class={css.nothing}>
          <Icon name="music" />
        </span>
      )}
      <div class="min-w-0 flex-1">
        <h2 class="label">Top Performer</h2>
        <p id="summary-top-song" dir="auto" class="title mt-1 line-clamp-2 break-words text-left">
          {top?.title ?? 'No active tracks'}
        </p>
        <p id="summary-top-streams" class="small mt-0.5">
          {top ? `${formatCompact(top.weeklyStreams)} streams this week` : 'Release music to start earning'}
          {top?.radioPlays ? `, ${formatCompact(top.radioPlays)} of them on the radio` : ''}
        </p>
        {top && (
          <p id="summary-top-lifetime" class={`small ${top.isAllTimeFirst ? 'text-gold' : ''}`}>
            {formatCompact(top.streams)} lifetime streams{top.isAllTimeFirst && ' · All-Time #1'}
          </p>
        )}
      </div>
    </section>
  );
}

/** What was decided about the player this week. */
function News({ events }: { events: readonly EventLine[] }) {
  const news = events.filter(({ isNews }) => isNews);
  if (news.length === 0) return null;
  return (
    <ul aria-label="News of the week" class="card mt-1.5 divide-y divide-line border-violet py-1">
      {news.map((line, place) => (
        <Event key={place} line={line} />
      ))}
    </ul>
  );
}

/** Nothing happened, and that has a reason. */
const Missing = ({ children }: { children: string }) => (
  <section class="card flex items-center gap-3.5 py-3">
    <span class="icon-tile">
      <Icon name="lightbulb" />
    </span>
    <p class="min-w-0 flex-1 break-words text-[14px] leading-snug">
      <b class="font-[680]">A quiet week.</b> {children}
    </p>
  </section>
);

function Figures({ summary }: { summary: WeekSummary }) {
  const { streams, fansDiff, fans, listeners, buzzDiff } = summary;
  const tiles = [
    ['summary-streams', 'Streams', formatCompact(streams), 'this week', ''],
    [
      'summary-fans',
      'New Fans',
      withSign(fansDiff),
      `total: ${formatCompact(fans)}`,
      fansDiff < 0 ? 'text-down' : fansDiff > 0 ? 'text-up' : '',
    ],
    ['summary-listeners', 'Listeners', formatCompact(listeners), 'monthly reach', ''],
    [
      'summary-buzz',
      'Buzz Change',
      withSign(buzzDiff),
      'this week',
      buzzDiff < 0 ? 'text-down' : buzzDiff > 0 ? 'text-gold' : '',
    ],
  ] as const;
  return (
    <dl class="grid grid-cols-2 gap-2">
      {tiles.map(([id, label, figure, note, tone]) => (
        <div key={id} class="rounded-tile border border-line bg-stage p-3">
          <dt class="label">{label}</dt>
          <dd>
            <Figure size={22} id={id} class={`mt-2 mb-1 ${tone}`}>
              {figure}
            </Figure>
            <span class="small">{note}</span>
          </dd>
        </div>
      ))}
    </dl>
  );
}

interface Slide {
  title: string;
  caption: string;
  shares: readonly Share[];
  format: (total: number) => string;
  /** Where there is nothing to divide. */
  empty: string;
}

/** Four rings side by side, a swipe apart. */
function Analytics({ summary }: { summary: WeekSummary }) {
  const track = useRef<HTMLDivElement>(null);
  const [shown, setShown] = useState(0);
  const slides: Slide[] = [
    {
      title: 'Stream Breakdown',
      caption: 'streams',
      shares: summary.services,
      format: formatCompact,
      empty: 'No streams yet this week.',
    },
    {
      title: 'Revenue Breakdown',
      caption: 'earned',
      shares: summary.income,
      format: dollars,
      empty: 'No revenue this week.',
    },
    {
      title: 'Audience',
      caption: 'followers',
      shares: summary.followers,
      format: formatCompact,
      empty: 'No social followers yet.',
    },
    {
      title: 'Career Pulse',
      caption: 'streams',
      shares: summary.lifetimeServices,
      format: formatCompact,
      empty: 'No streams yet.',
    },
  ];
  const goTo = (place: number) => {
    const width = track.current?.clientWidth ?? 0;
    track.current?.scrollTo({ left: place * width, behavior: 'smooth' });
  };
  const follow = ({ currentTarget }: { currentTarget: HTMLElement }) =>
    setShown(Math.round(currentTarget.scrollLeft / currentTarget.clientWidth));
  return (
    <section aria-label="Weekly Analytics">
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: nothing in it takes the focus, and keys have to scroll it. */}
      <div id="summary-carousel-track" ref={track} tabIndex={0} class={css.track} onScroll={follow}>
        {slides.map((slide) => (
          <RingSlide key={slide.title} slide={slide} />
        ))}
      </div>
      <div id="summary-carousel-dots" class="mt-1 flex justify-center">
        {slides.map(({ title }, place) => (
          <button
            key={title}
            type="button"
            aria-label={title}
            aria-current={place === shown}
            class={css.dot}
            onClick={() => goTo(place)}
          />
        ))}
      </div>
    </section>
  );
}

function RingSlide({ slide: { title, caption, shares, format, empty } }: { slide: Slide }) {
  const counted = shares.filter(({ amount }) => amount > 0);
  const total = counted.reduce((sum, { amount }) => sum + amount, 0);
  return (
    <div class={css.slide}>
      <div class="card h-full">
        <h2 class="label mb-3">{title}</h2>
        <div class="flex items-center gap-4 large-text:flex-col">
          <ProgressRing
            size={112}
            thickness={12}
            parts={counted.map(({ amount, colour }) => ({ share: amount / total, colour }))}
          >
            <b class="figure text-[18px]">{format(total)}</b>
            <span class="small mt-1 block">{caption}</span>
          </ProgressRing>
          <ul class="min-w-0 flex-1 large-text:w-full">
            {counted.map(({ label, amount, colour }) => (
              <li key={label} class="flex items-center gap-2 py-[3px] text-[13px]">
                <i class="size-2 shrink-0 rounded-[3px]" style={{ background: colour }} />
                <span class="min-w-0 flex-1 truncate text-ink-2">{label}</span>
                <b class="font-[660]">{format(amount)}</b>
                <span class="small w-7 text-right">{Math.round((100 * amount) / total)}%</span>
              </li>
            ))}
            {counted.length === 0 && <li class="small italic">{empty}</li>}
          </ul>
        </div>
      </div>
    </div>
  );
}

const COLOURS: Record<EventKind, string> = {
  good: 'text-up',
  hype: 'text-gold',
  info: '',
  cost: 'text-down',
  severe: 'text-down font-bold',
  caution: 'text-verdict-modest',
  fade: 'text-verdict-hit',
  social: 'text-app-instapic',
  muted: 'text-ink-3',
  plain: '',
};

/** What a line speaks of, by the first that fits. */
const ICONS = [
  [/nominat/i, 'trophy', '#ffd770'],
  [/you play|\d seats, /i, 'guitar', '#a855f7'],
  [/tour tickets/i, 'ticket', '#a855f7'],
  [/travel week/i, 'route', '#a855f7'],
  [/\$|revenue|income|earning|pay|royalt/i, 'dollar-sign', '#4ade80'],
  [/fan|follow|subscriber/i, 'heart', '#ec4899'],
  [/chart|rank|#1|number one|top/i, 'chart-line', '#fbbf24'],
  [/certif|platinum|gold|diamond/i, 'certificate', '#f59e0b'],
  [/warn|shelv|cut|penalty|repo|lost/i, 'circle-exclamation', '#f87171'],
  [/(?:)/, 'circle', '#a855f7'],
] as const;

function Events({ events }: { events: readonly EventLine[] }) {
  const together = withAlike(events);
  return (
    <section class="mt-1">
      <div class="flex items-baseline justify-between gap-3">
        <h2 class="title">This Week's Events</h2>
        <p id="summary-events-count" class="small">
          {together.length} {together.length === 1 ? 'update' : 'updates'}
        </p>
      </div>
      <ul id="summary-events-list" class="mt-1 divide-y divide-line">
        {together.map(({ line, others }, place) => (
          <Event key={place} line={line} others={others} />
        ))}
        {events.length === 0 && <li class="small py-3 italic">No major events this week.</li>}
      </ul>
    </section>
  );
}

/** What happened to several songs alike is said once, with the titles of the others. */
function withAlike(events: readonly EventLine[]): { line: EventLine; others: string[] }[] {
  const firstOf = (what: string) => events.find(({ alike }) => alike?.what === what);
  return events
    .filter((line) => !line.alike || firstOf(line.alike.what) === line)
    .map((line) => ({
      line,
      others: events.flatMap(({ alike }) =>
        alike && alike !== line.alike && alike.what === line.alike?.what ? alike.title : [],
      ),
    }));
}

/** So many titles are read; the rest is counted. */
const MOST_TITLES = 4;

function othersToo(titles: readonly string[]): string {
  const named = titles.slice(0, MOST_TITLES).map((title) => `“${title}”`);
  const more = titles.length - named.length;
  return `Also ${named.join(', ')}${more > 0 ? ` and ${more} more` : ''}`;
}

function Event({ line, others = [] }: { line: EventLine; others?: readonly string[] }) {
  const text = eventText(line);
  const { leadsTo } = line;
  const [, icon, tint] = ICONS.find(([words]) => words.test(text))!;
  return (
    <li class="relative flex items-center gap-3 py-2.5">
      <span class="icon-tile icon-tile-tinted" style={{ '--tint': tint }}>
        <Icon name={icon} />
      </span>
      <RowText onClick={leadsTo && (() => leaveFor(leadsTo))}>
        <span
          class={`block text-[14px] leading-snug break-words ${COLOURS[line.kind]} ${line.strong ? 'font-bold' : ''}`}
        >
          {line.parts.map((part, place) =>
            typeof part === 'string' ? part : <b key={place}>{part.bold}</b>,
          )}
        </span>
        {others.length > 0 && <span class="small mt-0.5 block break-words">{othersToo(others)}</span>}
      </RowText>
      {leadsTo && <Icon name="chevron-right" class="text-small text-ink-3" />}
    </li>
  );
}
