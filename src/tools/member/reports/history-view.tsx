/*
 * The career as a list of rows under year headings, with a tab for each kind of event. The chosen
 * tab is the only thing kept here; historyOf works out the entries again at each drawing. The year
 * headings rely on its order, because a heading is set wherever the year differs from that of the
 * row before.
 */
import { useState } from 'preact/hooks';
import { open } from '../../../core/page';
import { inSense, textOrName } from '../../../i18n/in-language';
import { WayToRelease } from '../../../music/catalog/way-on';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { Unrolling } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { Page } from '../../../ui/page';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { SheetRow } from '../../../ui/sheet-row';
import { type HistoryEntry, type HistoryTab, historyOf } from './history';
import css from './reports.module.css';

/**
 * The check by "satisfies" refuses an id that is no HistoryTab, but it doesn't notice a tab that
 * is left out.
 */
const TABS = [
  ['timeline', 'All'],
  ['releases', 'Releases'],
  ['awards', 'Awards'],
  ['tours', 'Tours'],
  ['milestones', 'Firsts'],
] as const satisfies [HistoryTab, string][];

/**
 * Handed to Unrolling, so that a long career isn't drawn all at once.
 */
const ONE_PHONE = 12;

export function HistoryView() {
  const [tab, setTab] = useState<HistoryTab>('timeline');
  const entries = historyOf(tab);
  return (
    <Page
      title="Career History"
      line="Year by year"
      top={
        <SegmentedTabs
          label="Career History"
          tabs={TABS.map(([id, name]) => [id, inSense(name, 'won')] as const)}
          current={tab}
          onChange={setTab}
        />
      }
      list={tab}
    >
      {entries.length === 0 ? (
        <EmptyState icon="timeline" title={`No ${tab} recorded yet.`}>
          {(tab === 'timeline' || tab === 'releases') && <WayToRelease />}
        </EmptyState>
      ) : (
        <Unrolling items={entries} onePhone={ONE_PHONE}>
          {(entry, place) => (
            <Entry key={place} {...entry} opensYear={entries[place - 1]?.year !== entry.year} />
          )}
        </Unrolling>
      )}
    </Page>
  );
}

/**
 * For the years 2026, 2026 and 2024, the first and the third row open a year. The first row always
 * does, as there is no entry before it to compare with. A line that is a function is called here,
 * when its row is drawn, and not earlier.
 */
function Entry({
  year,
  title,
  line,
  cover,
  icon,
  leadsTo,
  opensYear,
}: HistoryEntry & { opensYear: boolean }) {
  // Stays undefined for entries that lead nowhere, such as awards and tours, and the row then gets
  // no click handler. The entry for the first release keeps the link of its album or song.
  const see =
    leadsTo && (() => open(leadsTo.type === 'song' ? 'showSongDetails' : 'showProjectDetails', leadsTo));
  return (
    <>
      {opensYear && <h2 class={`figure text-[26px] ${css.year}`}>{year}</h2>}
      <SheetRow
        picture={
          cover ? (
            <Cover src={cover} size={44} />
          ) : (
            <span class="icon-tile size-11">
              <Icon name={icon} />
            </span>
          )
        }
        value={
          <span dir="auto" class="block break-words">
            {textOrName(title)}
          </span>
        }
        line={<span dir="auto">{textOrName(typeof line === 'function' ? line() : line)}</span>}
        trailing={<span class="small">{year}</span>}
        onClick={see}
      />
    </>
  );
}
