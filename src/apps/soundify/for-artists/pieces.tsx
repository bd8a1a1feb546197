/*
 * Holds the building blocks from which the pages for artists are put together: the frame around a
 * page, the banner and list header at its top, and the cards, statistics, facts and rows within.
 * They work out no figures; callers pass in numbers and texts, and what is left out of the props
 * is left out of the page. Only the frame reads the shared state, for the light or dark look.
 */
import type { ComponentChildren } from 'preact';
import { formatCompact } from '../../../core/format';
import { state } from '../../../core/state';
import { inSense, textOrName } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import { ProgressBar } from '../../../ui/progress-bar';
import { RowText } from '../../../ui/row-text';
import { ScreenHeader } from '../../../ui/screen-header';
import css from './for-artists.module.css';

interface StatProps {
  label: string;
  /**
   * Shown as it comes, without shortening, so large numbers should be formatted by the caller. A
   * plain 0 is still drawn.
   */
  value: string | number;
  line: string;
  /** The most important figure of the page. */
  isMain?: boolean;
}

/**
 * Labels double as keys, so no two statistics in one list may share a label.
 */
export const Stats = ({ stats }: { stats: readonly StatProps[] }) => (
  <dl class={css.stats}>
    {stats.map(({ label, value, line, isMain }) => (
      <div key={label} class={isMain ? css.mainStat : ''}>
        <dt>{label}</dt>
        <dd>
          <b>{value}</b>
          {line}
        </dd>
      </div>
    ))}
  </dl>
);

interface CardProps {
  title: string;
  line?: string;
  trailing?: ComponentChildren;
  children?: ComponentChildren;
}

/**
 * The trailing part sits beside the title and the children follow below the header. An empty line
 * counts as none and leaves no gap.
 */
export const Card = ({ title, line, trailing, children }: CardProps) => (
  <section class={css.card}>
    <header class="flex items-center gap-3">
      <div class="min-w-0 flex-1">
        <h2 class="font-[760] text-[17px] leading-tight">{title}</h2>
        {line && <p class="mt-0.5 text-[13px] text-ink-2">{line}</p>}
      </div>
      {trailing}
    </header>
    {children}
  </section>
);

export const Facts = ({
  facts,
}: {
  /**
   * Pairs in an array keep the order in which the caller wrote them. The label is the key here too
   * and must be unique within the list.
   */
  facts: readonly (readonly [label: string, value: ComponentChildren])[];
}) => (
  <dl class={css.facts}>
    {facts.map(([label, value]) => (
      <div key={label}>
        <dt>{label}</dt>
        <dd dir="auto">{textOrName(value)}</dd>
      </div>
    ))}
  </dl>
);

interface BarRowProps {
  /**
   * Left out for lists without a ranking, which then have no number column. Callers count from 1.
   */
  place?: number;
  cover: string | null | undefined;
  title: string;
  line: ComponentChildren;
  /**
   * The raw number of plays, which the row shortens itself.
   */
  value: number;
  /** Shown below the value. */
  unit?: string;
  /** The length of the bar below, from 0 to 1. */
  share?: number;
  /**
   * Marks the row as removed but leaves it tappable, so that the page where the work can be
   * restored stays within reach.
   */
  isHidden?: boolean;
  onClick?: () => void;
}

/** A song or an album with its plays, as text and as a bar. */
export const BarRow = (props: BarRowProps) => {
  // Share and place are tested against undefined and not for truth, so a share of 0 still draws an
  // empty bar. For a hidden work the bar changes colour and the word Removed takes the place of
  // the unit. The height of a row is also written down in BAR_ROW_HEIGHT, so a change to the
  // layout here may need a new number there.
  const { place, cover, title, line, value, unit, share, isHidden, onClick } = props;
  return (
    <div class={`${css.row} ${isHidden ? css.hiddenRow : ''}`}>
      {place !== undefined && <span class="w-5 shrink-0 text-center font-[620] text-ink-2">{place}</span>}
      <Cover src={cover} size={44} radius={4} />
      <RowText onClick={onClick}>
        <span dir="auto" class="block truncate font-[620] text-[15px] leading-tight">
          {title}
        </span>
        <span class="block truncate text-[12px] text-ink-2 leading-normal">{line}</span>
        {share !== undefined && (
          <ProgressBar value={share} colour={isHidden ? 'var(--color-down)' : 'var(--app)'} class={css.bar} />
        )}
      </RowText>
      <p class="min-w-13 shrink-0 text-right text-[12px] text-ink-2 leading-snug">
        <b class="block text-[15px] text-ink">{formatCompact(value)}</b>
        {isHidden ? <span class="text-down">{inSense('Removed', 'a work')}</span> : unit}
      </p>
    </div>
  );
};

/** In pixels, for lists of a thousand songs. */
export const BAR_ROW_HEIGHT = 68;

/**
 * The title and line go to the header together with trailing, such as the week on the main page.
 * The children come after the header, outside its wrapper.
 */
interface ForArtistsFrameProps {
  title: string;
  line: string;
  trailing?: ComponentChildren;
  children: ComponentChildren;
}

/** The frame of every page for artists, in the light or dark look that the player chose. */
export const ForArtistsFrame = ({ title, line, trailing, children }: ForArtistsFrameProps) => (
  <div
    data-theme={state.soundifyWhiteMode ? 'light' : 'dark'}
    class={`${state.soundifyWhiteMode ? 'on-paper' : ''} ${css.page}`}
  >
    <div class={css.head}>
      <ScreenHeader title={title} line={line} trailing={trailing} />
    </div>
    {children}
  </div>
);

interface BannerProps {
  /**
   * Null draws the banner without the glow, so the text has to stay readable on the plain
   * background as well.
   */
  cover: string | null;
  title: string;
  children: ComponentChildren;
}

/** A work in front of its blurred cover. */
export const Banner = ({ cover, title, children }: BannerProps) => (
  <div class={css.banner}>
    {cover && <img src={cover} alt="" draggable={false} class="picture-glow" />}
    <Cover src={cover} size={84} radius={6} class="relative" />
    <div class="relative min-w-0">
      <h2 dir="auto" class="line-clamp-3 break-words font-[780] text-[21px] leading-tight">
        {title}
      </h2>
      <p class="mt-1 text-[13px] text-white/80">{children}</p>
    </div>
  </div>
);

/** The header above the lists of songs and albums. */
export const ListHead = ({ title, line, total }: { title: string; line: string; total: number }) => (
  <header class="flex items-end justify-between gap-3 px-edge pt-2 pb-3">
    <div class="min-w-0">
      <h2 class="font-[760] text-[22px] leading-tight">{title}</h2>
      <p class="mt-0.5 text-[13px] text-ink-2">{line}</p>
    </div>
    <p class="shrink-0 font-[700] text-(--app) text-[14px]">{formatCompact(total)} total</p>
  </header>
);
