/*
 * Lists the saved yearly Wraps as buttons, each with its year, up to three covers, its title and
 * the career streams at that time. A press hands the id of the Wrap to openWrap. With no Wraps
 * saved, one inactive row for the current year says when the first will appear.
 */
import { formatCompact } from '../../core/format';
import { firstYear } from '../../core/past-weeks';
import { state } from '../../core/state';
import { Cover } from '../../ui/cover';
import { Page } from '../../ui/page';
import { openWrap } from './its-year';
import css from './past-years.module.css';

/** The stories of all years, the latest first. */
export function PastYears() {
  // The copy matters: reverse works in place and would turn the saved list around each time the
  // page is drawn. The saved list has to run from oldest to latest.
  const wraps = [...state.yearWraps].reverse();
  const isFirstYear = firstYear() === state.date.getFullYear();
  return (
    <Page title="Past years">
      {wraps.map((wrap) => (
        <button key={wrap.id} type="button" class={css.year} onClick={() => openWrap(wrap.id)}>
          <b class={css.figure}>{wrap.year}</b>
          <span class={css.covers}>
            {wrap.topSongs.slice(0, 3).map(({ coverArt }, place) => (
              <Cover key={place} src={coverArt} size={64} radius={0} />
            ))}
          </span>
          <span class={css.line}>
            <b>{wrap.yearTitle}</b> {formatCompact(wrap.totalStreams)} career streams
          </span>
        </button>
      ))}
      {wraps.length === 0 && (
        <div class={`${css.year} ${css.ahead}`}>
          <b class={css.figure}>{state.date.getFullYear()}</b>
          <p class={css.line}>
            <b>
              {isFirstYear ? "You'll see your first year in January." : "You'll see this year in January."}
            </b>
          </p>
        </div>
      )}
    </Page>
  );
}
