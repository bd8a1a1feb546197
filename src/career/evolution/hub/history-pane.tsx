/*
 * Shows the first entries of the stored career history as rows, or a hint while there are none. It
 * only reads: the record comes from cvtEnsureCareerEvolution, which creates it if needed.
 */
import type { CareerHistoryEntry } from '../../../core/record/career-evolution';
import { textOrName } from '../../../i18n/in-language';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { cvtEnsureCareerEvolution } from '../record';
import { weekName } from '../words';

/**
 * The most rows shown; older entries stay stored.
 */
const SHOWN = 12;

/**
 * The Record type makes the compiler demand an icon for each type of entry. A stored career can
 * still hold another type, which gets the clock below.
 */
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

/** The latest events of the career. */
export function HistoryPane() {
  // The slice shows the latest events only because the history keeps its newest entries first.
  const entries = cvtEnsureCareerEvolution().history.slice(0, SHOWN);
  return (
    <>
      <SectionTitle title="Career History" />
      {entries.length === 0 ? (
        <p class="small">Career events will appear here as your story develops.</p>
      ) : (
        <div class="card py-1">
          {entries.map(({ type, title, detail, date, week }, place) => (
            <SheetRow
              key={place}
              icon={ICONS[type] ?? 'clock'}
              value={<bdi>{textOrName(title || type || 'Career event')}</bdi>}
              line={detail || date || weekName(week ?? 1)}
            />
          ))}
        </div>
      )}
    </>
  );
}
