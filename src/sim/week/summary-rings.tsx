/*
 * Draws the weekly charts as a row of ring slides and lets the player move along it. Analytics
 * turns the summary into slides once per render and holds the only state: the place of the shown
 * slide and where the current touch began. Dots set the place directly, while a swipe goes through
 * turn, which moves it by one. The track is then shifted by 100% for each place, and RingSlide
 * draws a slide from its shares alone, so a new chart needs only another entry in slidesOf.
 */
import { useState } from 'preact/hooks';
import { formatCompact, formatMoney } from '../../core/format';
import { inSense } from '../../i18n/in-language';
import { Figure } from '../../ui/figure';
import { ProgressRing } from '../../ui/progress-ring';
import type { Share, WeekSummary } from './summary';
import css from './summary.module.css';

/**
 * What differs from one chart to the next. The format applies only to the total inside the ring;
 * the amounts in the list beside it are written with formatCompact on every slide.
 */
interface Slide {
  title: string;
  caption: string;
  shares: readonly Share[];
  format: (total: number) => string;
  /** The text if there is nothing to show. */
  empty: string;
}

/**
 * The order here is the order of the dots and of the swipe. Titles serve as keys for both dots and
 * slides, so no two may be the same. Income shares are spread into new objects to change their
 * labels, which leaves the summary itself as it was.
 */
const slidesOf = (summary: WeekSummary): Slide[] => [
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
    shares: summary.income.map((part) => ({ ...part, label: inSense(part.label, 'an income') })),
    format: formatMoney,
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

/** A finger that moves less than this, in pixels, hasn't swiped. */
const SWIPE = 35;

/** Four charts side by side. The player swipes between them. */
export function Analytics({ summary }: { summary: WeekSummary }) {
  const [shown, setShown] = useState(0);
  const [start, setStart] = useState<number | null>(null);
  const slides = slidesOf(summary);
  // Ends a touch. From 200 to 120 the finger moved -80, whose sign is -1, so the place goes up by
  // one: a swipe to the left shows the next slide. The result is held between 0 and the last
  // place, so a swipe at either end changes nothing.
  const turn = (end: number) => {
    const moved = start === null ? 0 : end - start;
    // The start is forgotten before the early return, so that a short touch can't lend its start
    // to a later one.
    setStart(null);
    if (Math.abs(moved) < SWIPE) return;
    setShown(Math.min(slides.length - 1, Math.max(0, shown - Math.sign(moved))));
  };
  return (
    <section>
      <div class="flex items-baseline justify-between gap-x-3 large-text:flex-wrap">
        <h2 class="title">Weekly Analytics</h2>
        <p class="small">Swipe or tap</p>
      </div>
      <div id="summary-carousel-dots" class="flex justify-center">
        {slides.map(({ title }, place) => (
          <button
            key={title}
            type="button"
            aria-label={title}
            aria-current={place === shown}
            class={css.dot}
            onClick={() => setShown(place)}
          />
        ))}
      </div>
      <div
        class={css.window}
        onTouchStart={({ changedTouches: [finger] }) => setStart(finger?.clientX ?? null)}
        onTouchEnd={({ changedTouches: [finger] }) => turn(finger?.clientX ?? 0)}
      >
        <div
          id="summary-carousel-track"
          class={css.track}
          style={{ transform: `translateX(${-100 * shown}%)` }}
        >
          {slides.map((slide, place) => (
            <RingSlide key={slide.title} slide={slide} isShown={place === shown} />
          ))}
        </div>
      </div>
    </section>
  );
}

function RingSlide({ slide, isShown }: { slide: Slide; isShown: boolean }) {
  const { title, caption, shares, format, empty } = slide;
  // Only amounts above 0 get an arc and a row. This also guards the divisions by total below: if
  // nothing is left, total is 0, but the maps run over an empty list and the slide shows its empty
  // text instead. Percentages are rounded one by one, so three equal shares read 33% each and add
  // up to 99%.
  const counted = shares.filter(({ amount }) => amount > 0);
  const total = counted.reduce((sum, { amount }) => sum + amount, 0);
  return (
    <div class={`${css.slide} ${isShown ? '' : 'invisible'}`}>
      <div class="card h-full">
        <h3 class="label mb-3">{title}</h3>
        <div class="flex items-center gap-4 large-text:flex-col">
          <ProgressRing
            size={112}
            thickness={12}
            parts={counted.map(({ amount, colour }) => ({ share: amount / total, colour }))}
          >
            <span class="block w-[80px]">
              <Figure size={18}>{format(total)}</Figure>
              <span class="small mt-1 block">{caption}</span>
            </span>
          </ProgressRing>
          <ul class="min-w-0 flex-1 large-text:w-full">
            {counted.map(({ label, amount, colour }) => (
              <li key={label} class="flex items-center gap-2 py-[3px] text-[13px]">
                <i class="size-2 shrink-0 rounded-[3px]" style={{ background: colour }} />
                <span class="min-w-0 flex-1 truncate text-ink-2">{label}</span>
                <b class="font-[660]">{formatCompact(amount)}</b>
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
