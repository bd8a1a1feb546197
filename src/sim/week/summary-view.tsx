/*
 * Lays out the review that opens after a week has been played. SummaryView reads the current
 * summary from weekSummary and hands it down to sections that hold no state and compute no results
 * of their own; they only choose, format and colour what the summary holds. The button at the
 * bottom calls closeSummary, which ends the review.
 */
import { monthInFull } from '../../core/calendar';
import { formatCompact, formatMoney, withSign } from '../../core/format';
import { inLanguage, inSense } from '../../i18n/in-language';
import { CountUp } from '../../ui/count-up';
import { Cover } from '../../ui/cover';
import { Figure } from '../../ui/figure';
import { MainButton } from '../../ui/main-button';
import { Pill } from '../../ui/pill';
import { closeSummary, weekSummary } from './end-of-week';
import type { WeekSummary } from './summary';
import css from './summary.module.css';
import { Events } from './summary-events';
import { Analytics } from './summary-rings';

/** The weekly review: streams, money, fans and events. */
export function SummaryView() {
  const summary = weekSummary.value;
  // Null means that no review is open. Returning here lets every section below rely on a complete
  // summary.
  if (!summary) return null;
  return (
    <div class={css.page}>
      <div class={`clock-ground ${css.scroll}`}>
        <Header summary={summary} />
        <Revenue summary={summary} />
        <Figures summary={summary} />
        <Analytics summary={summary} />
        <TopPerformer top={summary.top} />
        <Events events={summary.events} />
      </div>
      <div class="thumb-dock">
        <MainButton onClick={closeSummary}>Continue Career</MainButton>
      </div>
    </div>
  );
}

/**
 * The date is reduced to its month and year, such as "February 2024". The ids on the number, the
 * date and the net worth sit on the innermost element, so each holds the bare value without its
 * label.
 */
function Header({ summary: { week, date, netWorth } }: { summary: WeekSummary }) {
  return (
    <header>
      <div class="flex items-start justify-between gap-3 large-text:flex-col-reverse">
        <div>
          <h1>
            <span class="label block">Week in Review</span>{' '}
            <span class="figure mt-1.5 block text-[40px]">
              #<span id="summary-week-num">{week}</span>
            </span>
          </h1>
        </div>
        <Pill dot="var(--color-up)">Week Complete</Pill>
      </div>
      <div class="mt-1 flex items-baseline justify-between gap-x-3 large-text:flex-wrap">
        <p id="summary-date" class="small">
          {monthInFull(date)}
        </p>
        <p class="small text-ink-3">
          Net Worth <b id="summary-networth">{formatMoney(netWorth)}</b>
        </p>
      </div>
    </header>
  );
}

/**
 * The large figure comes from the summary's revenue and is not the sum of the pills, which come
 * from the separate income list. While it counts up, the dollar sign stands outside CountUp, which
 * is given the bare number; the child of Figure is the same amount as finished text.
 */
function Revenue({ summary: { revenue, income } }: { summary: WeekSummary }) {
  // A source that brought in nothing gets no pill. The label is the key of its pill, so labels
  // must differ between sources.
  const sources = income.filter(({ amount }) => amount > 0);
  return (
    <section class="mt-5">
      <h2 class="small">Total Revenue This Week</h2>
      <p class="mt-2">
        <Figure
          id="summary-revenue"
          size={56}
          counting={
            <>
              $<CountUp to={revenue} duration={1_500} />
            </>
          }
        >
          {formatMoney(revenue)}
        </Figure>
      </p>
      <div id="summary-income-pills" class="mt-3 flex flex-wrap gap-1.5">
        {sources.map(({ label, amount, colour }) => (
          <Pill key={label} dot={colour}>
            {inLanguage(inSense(label, 'an income'))} {formatMoney(amount)}
          </Pill>
        ))}
      </div>
    </section>
  );
}

/**
 * Copes with a week in which no song is out: top is null then, the title and the line below it
 * fall back to fixed texts, and the cover and lifetime lines are left out. With a song, the cover
 * art is used twice, as a glow behind the card and as the small cover. The glow needs a picture,
 * while Cover is drawn even if coverArt is null. The title takes its direction from its own text,
 * since the player may type it in any script.
 */
function TopPerformer({ top }: { top: WeekSummary['top'] }) {
  return (
    <section class={`card ${css.top}`}>
      {top?.coverArt && <img src={top.coverArt} alt="" class={`fills-frame picture-glow ${css.glow}`} />}
      {top && <Cover src={top.coverArt} size={76} />}
      <div class="min-w-0 flex-1">
        <h2 class="label">Top Performer</h2>
        <p id="summary-top-song" dir="auto" class="title mt-1 line-clamp-2 break-words text-left">
          {top?.title ?? inLanguage('No active tracks')}
        </p>
        <p id="summary-top-streams" class="small mt-0.5">
          {top ? `${formatCompact(top.weeklyStreams)} streams this week` : 'Release music to start earning'}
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

/**
 * Shows four figures as tiles built from one table, so that they share their markup.
 */
function Figures({ summary }: { summary: WeekSummary }) {
  const { streams, fansDiff, fans, listeners, buzzDiff } = summary;
  // Each row holds the id, label, figure, note and colour class, in the order in which the map
  // below takes them apart; `as const` keeps the rows as tuples of that shape. The id is also the
  // key. A loss gets the same class in both changes, but zero differs: a fansDiff of 0 has no
  // colour of its own, while a buzzDiff of 0 is gold like a gain.
  const tiles = [
    ['summary-streams', 'Streams', formatCompact(streams), 'this week', ''],
    [
      'summary-fans',
      'New Fans',
      withSign(fansDiff),
      `total: ${formatCompact(fans)}`,
      fansDiff < 0 ? 'text-down' : '',
    ],
    ['summary-listeners', 'Listeners', formatCompact(listeners), 'monthly reach', ''],
    [
      'summary-buzz',
      'Buzz Change',
      withSign(buzzDiff),
      'this week',
      buzzDiff < 0 ? 'text-down' : 'text-gold',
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
