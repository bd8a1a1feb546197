/*
 * Sums up the festivals the player has played and lists them by year. `HistoryPage` reads the list
 * once and derives the four figures, the years and the sections from it, so they agree with each
 * other. Each show is drawn by `Run`, and a tap on its text leads to the festival's page.
 */
import { stepOut } from '../../../shell/router/path';
import { CloseButton } from '../../../ui/close-button';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { RowText } from '../../../ui/row-text';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { fesById } from '../catalogue.data';
import { FestivalArt } from '../pieces/art';
import { type FestivalEntry, festivalsPlayed } from '../record';
import { resultChip } from '../status';
import css from './hub.module.css';
import { showFestival } from './way';

/** All festival shows of the career. */
export function HistoryPage() {
  // Without any shows, the tiles read 0 and the empty state appears. `years` is then empty too, so
  // no section follows.
  const runs = festivalsPlayed();
  // Takes several results, because one tile can stand for more than one: ROUGH NIGHTS adds up
  // 'flat', 'disaster' and 'no-show'. A show with another result is in the total but in neither of
  // the tiles that use `count`.
  const count = (...results: FestivalEntry['result'][]) =>
    runs.filter(({ result }) => results.includes(result)).length;
  // A Set keeps the order in which values first appear, so the sections follow the order of `runs`
  // and nothing is sorted here. Runs from 2031, 2031 and 2030 give the years 2031 and 2030.
  const years = [...new Set(runs.map(({ year }) => year))];
  return (
    <>
      <ScreenHeader title="Your Circuit" trailing={<CloseButton onClick={stepOut} />} />
      <div class="px-edge pb-8">
        <div class="grid grid-cols-2 gap-2">
          <FigureTile label="FESTIVALS" figure={runs.length} />
          <FigureTile label="HEADLINED" figure={runs.filter(({ slot }) => slot === 'Headline').length} />
          <FigureTile label="CAREER-DEFINING" figure={count('legendary')} tone="text-gold" />
          <FigureTile label="ROUGH NIGHTS" figure={count('flat', 'disaster', 'no-show')} />
        </div>
        {runs.length === 0 && (
          <EmptyState icon="guitar" title="No festivals played yet">
            Every night you play ends up here — the slot, the setlist, who you brought out, and how it went.
          </EmptyState>
        )}
        {years.map((year) => {
          // Shows within a year keep their order from `runs`. The key below is the festival's id
          // alone, which is enough as long as a festival occurs once in a year.
          const played = runs.filter((run) => run.year === year);
          return (
            <section key={year}>
              <SectionTitle title={`${year}`} aside={`${played.length} played`} />
              {played.map((run) => (
                <Run key={run.fid} run={run} />
              ))}
            </section>
          );
        })}
      </div>
    </>
  );
}

function Run({ run }: { run: FestivalEntry }) {
  // `played` here is the list of what was played, not the list of shows as in the page above. It
  // may be missing, and the default lets the row skip that line by its length. At most three items
  // are shown.
  const { fid, slot, guest, played = [] } = run;
  // A show can outlast its festival in the catalogue. The id then serves as the name, with a grey
  // accent, so the row can still be drawn.
  const festival = fesById(fid) ?? { name: fid, accent: '#888' };
  const { label, tint } = resultChip(run);
  return (
    <div class={`relative large-text:flex-wrap ${css.act}`}>
      <FestivalArt festival={festival} isThumb class="w-14 rounded-[10px]" />
      <RowText onClick={() => showFestival(fid)}>
        <b class="block">{festival.name}</b>
        <span class="small block break-words">
          {slot ?? 'Undercard'}
          {guest && ` · brought out ${guest}`}
        </span>
        {played.length > 0 && (
          <span dir="auto" class="small line-clamp-2 break-words text-ink-3">
            {played.slice(0, 3).join(' · ')}
          </span>
        )}
      </RowText>
      <span class="small max-w-[84px] text-right large-text:max-w-none" style={{ color: tint }}>
        {label}
      </span>
    </div>
  );
}
