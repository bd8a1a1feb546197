import { useRef } from 'preact/hooks';
import { inSense } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { Chip } from '../../ui/chip';
import { LongList } from '../../ui/long-list';
import { RowText } from '../../ui/row-text';
import { useChosenInView } from '../../ui/when-laid-out';
import { WikiPage } from './page';
import { timelineEvents, type WikiTimelineEvent, yearsOf } from './timeline';
import { type Pages, way } from './way';
import css from './webpedia.module.css';

/** Everything that happened in the career, by year. */
export function TimelinePage({ year }: Pages['timeline']) {
  const chips = useRef<HTMLFieldSetElement>(null);
  // Each choice opens the page anew, and a long career has more years than fit beside each other.
  useChosenInView(chips, year);
  const events = timelineEvents();
  const years = yearsOf(events);
  const rows = years
    .filter((each) => !year || each === year)
    .flatMap((each): Row[] => [each, ...events.filter((event) => event.year === each)]);
  return (
    <WikiPage
      title={year ? sentence`Career timeline: ${year}` : 'Career timeline'}
      subtitle="Recorded game events"
    >
      <fieldset ref={chips} aria-label="Year" class="side-scroll bar-text -mx-edge px-edge font-sans">
        <Chip isOn={!year} onClick={() => show()}>
          All years
        </Chip>
        {years.map((each) => (
          <Chip key={each} isOn={each === year} onClick={() => show(each)}>
            {each}
          </Chip>
        ))}
      </fieldset>
      {rows.length === 0 ? (
        <p class="mt-5">No recorded career events yet.</p>
      ) : (
        <LongList key={year} label="Career timeline" items={rows} rowHeight={64} grows={1} row={drawRow} />
      )}
    </WikiPage>
  );
}

/** The heading of a year, or something that happened in it. */
type Row = number | WikiTimelineEvent;

/** Replaces the page, so that going back doesn't lead through every year that the player has chosen. */
function show(year?: number): void {
  way.stepBack();
  way.visit('timeline', year ? { year } : {});
}

function drawRow(row: Row) {
  if (typeof row === 'number') return <h2 class="flex h-full items-end pb-1.5 text-[24px]">{row}</h2>;
  const { type, title, go } = row;
  return (
    <div class={css.row}>
      <RowText onClick={go && (() => void go())}>
        <span class={`block ${css.kind}`}>{inSense(type, 'an event')}</span>
        <span dir="auto" class={`block truncate font-[700] ${go ? css.link : ''}`}>
          {title}
        </span>
      </RowText>
    </div>
  );
}
