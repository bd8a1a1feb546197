import { timeAgo } from '../../../common/time-ago';
import { formatCompact } from '../../../core/format';
import type { CareerHistoryEntry } from '../../../core/record/career-evolution';
import { textOrName } from '../../../i18n/in-language';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { Growing } from '../../../ui/growing';
import { ProgressBar } from '../../../ui/progress-bar';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import css from '../evolution.module.css';
import { cvtEnsureCareerEvolution } from '../record';
import { type CareerYear, careerYears } from '../story/years';

const SHOWN = 12;

const ICONS: Record<CareerHistoryEntry['type'], string> = {
  trend: 'tower-broadcast',
  resurgence: 'rotate-left',
  fan: 'users',
  region: 'earth-americas',
  break: 'moon',
  comeback: 'bolt',
  remaster: 'sliders',
  'catalog campaign': 'bullhorn',
};

/** The history of the artist by year, and the latest events. */
export function HistoryPane() {
  // Trends of the industry aren't part of the artist's history.
  const entries = cvtEnsureCareerEvolution()
    .history.filter(({ type }) => type !== 'trend')
    .slice(0, SHOWN);
  const years = careerYears();
  const most = Math.max(1, ...years.map(({ listeners }) => listeners));
  const hasBegun = years.some(({ song }) => song);
  return (
    <>
      <SectionTitle title="Career History" />
      {!hasBegun && entries.length === 0 && (
        <EmptyState icon="clock" title="A blank page">
          Career events will appear here as your story develops.
        </EmptyState>
      )}
      {hasBegun && (
        <Growing onePhone={7}>
          {years.map((year) => (
            <Year key={year.year} year={year} most={most} />
          ))}
        </Growing>
      )}
      {entries.length > 0 && (
        <>
          {hasBegun && <SectionTitle title="Lately" />}
          <div class="card py-1">
            {entries.map((entry, place) => (
              <SheetRow
                key={place}
                icon={ICONS[entry.type] ?? 'clock'}
                value={<bdi>{textOrName(entry.title || entry.type || 'Career event')}</bdi>}
                line={entry.detail || whenOf(entry)}
                trailing={entry.detail && <span class="small">{whenOf(entry)}</span>}
              />
            ))}
          </div>
        </>
      )}
    </>
  );
}

const whenOf = ({ week, date }: CareerHistoryEntry): string =>
  week === undefined && date ? date : timeAgo(week ?? 1);

const Year = ({ year: { year, title, line, song, listeners }, most }: { year: CareerYear; most: number }) => (
  <section class={`card ${css.year}`}>
    <Cover src={song?.coverArt} size={60} radius={10} />
    <div class="min-w-0 flex-1">
      <p class="label">{year}</p>
      <p class="mt-1 font-[680] leading-tight">{title}</p>
      <p class="small mt-1">{line}</p>
      {listeners > 0 && (
        <div class="mt-2 flex items-center gap-2.5">
          <ProgressBar value={listeners / most} colour="var(--color-violet-light)" class="h-1! flex-1" />
          <span class="small shrink-0">{formatCompact(listeners)} listeners</span>
        </div>
      )}
    </div>
  </section>
);
