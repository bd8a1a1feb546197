import type { CareerHistoryEntry } from '../../../core/record/career-evolution';
import { EmptyState } from '../../../ui/empty-state';
import { SectionTitle } from '../../../ui/section-title';
import { SheetRow } from '../../../ui/sheet-row';
import { cvtEnsureCareerEvolution } from '../record';
import { weekName } from '../words';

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

export function HistoryPane() {
  const entries = cvtEnsureCareerEvolution().history.slice(0, SHOWN);
  return (
    <>
      <SectionTitle title="Career History" />
      {entries.length === 0 ? (
        <EmptyState icon="clock" title="A blank page">
          Career events will appear here as your story develops.
        </EmptyState>
      ) : (
        <div class="card py-1">
          {entries.map((entry, place) => (
            <SheetRow
              key={place}
              icon={ICONS[entry.type] ?? 'clock'}
              value={entry.title || entry.type || 'Career event'}
              line={entry.detail || whenOf(entry)}
              trailing={entry.detail && <span class="small">{whenOf(entry)}</span>}
            />
          ))}
        </div>
      )}
    </>
  );
}

const whenOf = ({ week, date }: CareerHistoryEntry): string => date || weekName(week ?? 1);
