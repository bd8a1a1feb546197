/*
 * Draws the page of all charts: the global one large on top, then the main regions as cards, then
 * the remaining regions as plain rows. Both lists are worked out at each drawing, the second from
 * what the first leaves over. The large button and the rows open their chart through `openChart`,
 * while cards get only their region.
 */
import { COUNTRY_DATA } from '../../../data/countries';
import { Below, Growing } from '../../../ui/growing';
import { RowText } from '../../../ui/row-text';
import { ChartCard, ChartTile } from '../pieces/cards';
import { PageHead } from '../pieces/page-head';
import pieces from '../pieces/pieces.module.css';
import { GLOBAL, homeFirst, mainRegions, type Region } from '../regions';
import { visit } from '../way';
import css from './charts.module.css';

/**
 * Collections are found by a key with a prefix, so a region with the key 'Nigeria' opens
 * 'chart:Nigeria'.
 */
const openChart = ({ key }: Region) => visit('collection', { of: `chart:${key}` });

export function ChartsPage() {
  // Leaves out the first main region; the global chart has its own button above the grid.
  const main = mainRegions().slice(1);
  // `includes` compares by identity, so a region is only recognised if both lists hold the same
  // object. A copy would appear twice on the page.
  const others = homeFirst().filter((region) => !main.includes(region));
  return (
    <>
      <PageHead title="Charts" line="The songs powering each region this week." />
      <button type="button" aria-label="Top 100: Global" class={css.world} onClick={() => openChart(GLOBAL)}>
        <ChartTile region={GLOBAL} isLarge />
      </button>
      <Heading>Regional Charts</Heading>
      <div class={css.grid}>
        <Growing onePhone={2}>
          {main.map((region) => (
            <ChartCard key={region.key} region={region} />
          ))}
        </Growing>
      </div>
      <Below>
        <Heading>Every Country</Heading>
        <Growing onePhone={14}>
          {others.map((region) => (
            <Country key={region.key} region={region} />
          ))}
        </Growing>
      </Below>
    </>
  );
}

const Heading = ({ children }: { children: string }) => (
  <div class={`${pieces.shelfHead} mt-8`}>
    <h2>{children}</h2>
  </div>
);

/**
 * Only for regions with a `country` that is in `COUNTRY_DATA`: the two exclamation marks silence
 * the type check, and reading the flag of a missing entry would throw.
 */
const Country = ({ region }: { region: Region }) => (
  <div class={css.country}>
    <span class="sign">{COUNTRY_DATA[region.country!]!.flag}</span>
    <RowText onClick={() => openChart(region)}>{region.name}</RowText>
    <span class={css.swatch} style={{ background: region.colour }} />
  </div>
);
