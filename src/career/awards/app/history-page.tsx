/*
 * Shows the totals of the player's award career above a list with two tabs, one for the wins and
 * one for everything. Totals and log come from a single call of getAwardTotals, and the tab merely
 * filters the log, so switching never changes the counters. The rows that remain pass through
 * byYear, which sorts them and puts the headings between them.
 */
import { Fragment, type VNode } from 'preact';
import { useState } from 'preact/hooks';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import { inLanguage } from '../../../i18n/in-language';
import { useTopOf } from '../../../shell/phone/app-pages';
import { EmptyState } from '../../../ui/empty-state';
import { Figure } from '../../../ui/figure';
import { Growing } from '../../../ui/growing';
import { ScreenHeader } from '../../../ui/screen-header';
import { type AwardRow, getAwardTotals } from '../award-history';
import { AWARD_SHOWS } from '../award-shows.data';
import css from './awards.module.css';

type Tab = 'overview' | 'history';
/**
 * The order of the tabs on the screen. It doesn't decide which one is open at first, as that is
 * the initial state in HistoryPage.
 */
const TABS: readonly (readonly [Tab, string])[] = [
  ['overview', 'Overview'],
  ['history', 'Award History'],
];
/**
 * Counts award rows, not headings: byYear puts a year's heading into the same fragment as the
 * first row of that year.
 */
const ON_A_PHONE = 12;

/** All nominations and wins of the career. */
export function HistoryPage() {
  // The page opens on the full history, although that is the second tab.
  const [tab, setTab] = useState<Tab>('history');
  useTopOf(tab);
  const avatar = getPlayerPlatformAvatar();
  const { wins, nominations, log } = getAwardTotals();
  // The overview tab keeps only the wins. The other tab passes on the log itself, not a copy, so
  // whatever receives these rows must not change them.
  const rows = tab === 'overview' ? log.filter(({ result }) => result === 'won') : log;
  return (
    <>
      <ScreenHeader title="Awards" />
      <section class={css.artist}>
        {avatar && <img src={avatar} alt="" class={`fills-frame ${css.portrait}`} />}
        <p class="label">Artist</p>
        <h2 dir="auto" class="figure mt-1 line-clamp-2 break-words text-[34px]">
          {getPlayerPlatformName()}
        </h2>
        <dl class="mt-5 flex gap-8">
          <Counter name="Wins" count={wins} tone="text-gold" />
          <Counter name="Nominations" count={nominations} />
        </dl>
      </section>
      <div class={css.tabs}>
        <div role="tablist" aria-label="Awards" class="flex">
          {TABS.map(([id, name]) => (
            <button
              key={id}
              type="button"
              role="tab"
              aria-selected={id === tab}
              class={css.tab}
              onClick={() => setTab(id)}
            >
              {name}
            </button>
          ))}
        </div>
      </div>
      {rows.length === 0 ? (
        <EmptyState icon="trophy" title={tab === 'overview' ? 'No wins yet' : 'No award history yet'}>
          Compete at ceremonies to build your legacy.
        </EmptyState>
      ) : (
        <div key={tab} class="px-edge">
          <Growing onePhone={ON_A_PHONE}>{byYear(rows)}</Growing>
        </div>
      )}
    </>
  );
}

/**
 * A description list needs the term before its value in the markup, while the design wants the
 * number on top. The reversed column gives both.
 */
const Counter = ({ name, count, tone = '' }: { name: string; count: number; tone?: string }) => (
  <div class="flex flex-col-reverse">
    <dt class="small">{name}</dt>
    <dd>
      <Figure size={34} class={tone}>
        {count}
      </Figure>
    </dd>
  </div>
);

/** The newest year first. */
function byYear(rows: readonly AwardRow[]): VNode[] {
  // Sorts a copy, because sort works in place and would otherwise reorder the log that
  // getAwardTotals returned. The sort is stable, so rows of the same year keep their order from
  // the log.
  const sorted = [...rows].sort((one, other) => other.year - one.year);
  // A row gets a heading when its year differs from that of the row before it, which works only
  // because the rows are sorted. For the years 2031, 2031, 2030 there is a heading at the first
  // and the third row. The first row has no predecessor, so the lookup gives undefined and its
  // heading is always drawn.
  return sorted.map((row, place) => (
    <Fragment key={`${row.showId} ${row.year} ${row.category}`}>
      {row.year !== sorted[place - 1]?.year && <h3 class="title mt-6 mb-1">{row.year}</h3>}
      <Row row={row} />
    </Fragment>
  ));
}

function Row({ row: { showId, category, result, title, img, year } }: { row: AwardRow }) {
  // May be undefined if the log names a show that isn't in the list. The row is still drawn then,
  // with the general word "Awards" in place of the show's name.
  const show = AWARD_SHOWS.find(({ id }) => id === showId);
  return (
    <div class={css.row}>
      {img ? (
        <img
          src={img}
          alt=""
          class="size-11 rounded-lg object-cover"
          loading="lazy"
          style={{ width: '44px' }}
        />
      ) : (
        <span class="icon-tile size-11!">
          <i class="fas fa-trophy" aria-hidden="true" />
        </span>
      )}
      <span class="min-w-0 flex-1">
        <b class="block font-[700] text-[13px] leading-tight">{inLanguage(category).toUpperCase()}</b>
        <span dir="auto" class="small block truncate large-text:whitespace-normal">
          <b class={result === 'won' ? 'text-gold' : 'text-ink-3'}>
            {inLanguage(result === 'won' ? 'Won' : 'Nominated')}
          </b>
          {title && ` · ${title}`}
        </span>
      </span>
      <span class="small shrink-0 text-right">
        {show?.shortName || show?.name || 'Awards'}
        <br />
        {year}
      </span>
    </div>
  );
}
