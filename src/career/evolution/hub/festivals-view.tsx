/*
 * Renders the page that leads from the career to the festivals. Its text is fixed and it reads
 * nothing of the career, so the button holds the only logic. A click runs toFestivals, which first
 * leaves the open career pages through the router and then opens the festival hub by its name.
 */
import { open } from '../../../core/page';
import { currentView, stepOut } from '../../../shell/router/path';
import { MainButton } from '../../../ui/main-button';
import { Page } from '../../../ui/page';
import css from '../evolution.module.css';
import { PaneHead } from '../pane-head';

/** The way from the career to its festivals. */
export const FestivalsView = () => (
  <Page title="Festivals">
    <PaneHead caption="FEATURE 10" title="Festival System">
      Your full Festival Circuit remains the source of truth for bookings, applications, lineups, performances
      and history.
    </PaneHead>
    <section class={`card overflow-hidden ${css.comeback}`}>
      <img src="assets/festivals/glasto.jpg" alt="" class={css.poster} />
      <p class="label">LIVE CAREER ENGINE</p>
      <h3 class="figure mt-2 text-[24px] leading-tight">Festival Circuit</h3>
      <p class="mt-2 mb-4 text-ink-2">
        Submit for festivals, secure lineup positions, perform your set and build a live reputation.
      </p>
      <MainButton onClick={toFestivals}>Open Festival Circuit</MainButton>
    </section>
    <section class="card mt-2">
      <p class="font-[680]">Connected to your career</p>
      <p class="small mt-1.5">
        Fan loyalty, regional reach, current buzz and catalog activity now give the festival system a stronger
        strategic context.
      </p>
    </section>
  </Page>
);

/** Closes the pages of the career first, so that the way back from the festivals doesn't lead there. */
function toFestivals(): void {
  // The body is empty because the condition does the work: each round reads the view afresh and
  // leaves one page. It ends at the first view without the "career-" prefix, before stepOut is
  // called again, or when stepOut reports failure, which keeps it from running forever.
  while (currentView.value.startsWith('career-') && stepOut());
  open('fesOpenHub');
}
