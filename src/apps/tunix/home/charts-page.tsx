/*
 * Shows the global chart as one large button, with a grid of the countries' charts below it. The
 * button opens a collection page by the key `chart:` and the region's own key, which is looked up
 * again among the regions there. Its label names the chart for screen readers, whatever the tile
 * draws.
 */
import { Growing } from '../../../ui/growing';
import { ChartCard } from '../pieces/cards';
import { ChartTile } from '../pieces/mosaic';
import { PageHead } from '../pieces/page-head';
import pieces from '../pieces/pieces.module.css';
import { COUNTRIES, GLOBAL } from '../regions';
import { visit } from '../way';
import css from './charts.module.css';

export const ChartsPage = () => (
  <>
    <PageHead title="Charts" line="The songs powering each region this week." />
    <button
      type="button"
      aria-label="Top 100: Global"
      class={css.world}
      onClick={() => visit('collection', { of: `chart:${GLOBAL.key}` })}
    >
      <ChartTile region={GLOBAL} isLarge />
    </button>
    <div class={`${pieces.shelfHead} mt-8`}>
      <h2>Regional Charts</h2>
    </div>
    <div class={css.grid}>
      <Growing onePhone={2}>
        {COUNTRIES.map((region) => (
          <ChartCard key={region.key} region={region} />
        ))}
      </Growing>
    </div>
  </>
);
