import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { FigureTile } from '../../../ui/figure-tile';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { cvtEnsureCareerEvolution } from '../record';
import { CE_REGIONS } from '../regions.data';
import { resurging } from '../resurgences';

/** A link from the career to festivals. */
export const FestivalsView = () => (
  <div class="flex h-full flex-col bg-night">
    <ScreenHeader title="Festival System" />
    <div class="custom-scroll min-h-0 flex-1 px-edge">
      <section class="card mt-1">
        <p class="label">Live career engine</p>
        <h2 class="figure mt-2 text-[27px]">Festival Circuit</h2>
        <p class="mt-2.5 text-ink-2">
          Submit for festivals, secure lineup positions, perform your set and build a live reputation.
        </p>
        <div class="mt-5">
          <MainButton onClick={() => open('fesOpenHub')}>Open Festival Circuit</MainButton>
        </div>
      </section>
      <SectionTitle title="Connected to your career" />
      <Standing />
    </div>
  </div>
);

/** How attractive the artist is for festivals. */
function Standing() {
  const { fanbase, regions } = cvtEnsureCareerEvolution();
  const home = CE_REGIONS.reduce((best, region) =>
    regions[region.id].fans > regions[best.id].fans ? region : best,
  );
  return (
    <div class="grid grid-cols-2 gap-2">
      <FigureTile label="Fan loyalty" figure={`${Math.round(fanbase.loyalty)}%`} />
      <FigureTile label="Current buzz" figure={formatCompact(state.buzz)} />
      <FigureTile
        label={home.name}
        figure={formatCompact(regions[home.id].fans)}
        note="fans, the most of all"
      />
      <FigureTile
        label="Catalog"
        figure={formatCompact(resurging().size)}
        note={resurging().size === 1 ? 'song is resurging' : 'songs are resurging'}
      />
    </div>
  );
}
