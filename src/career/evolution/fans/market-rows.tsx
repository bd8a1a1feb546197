/*
 * Lists the countries as rows from which one can be chosen as the place for a campaign. The choice
 * is kept by the parent: it passes the chosen code in and gets a new one through onChoose, while
 * this code only marks the matching row. Fan counts come from marketsByFans, and momentum from the
 * stored record of the country's region. Choosing a row starts no campaign and costs nothing.
 */
import { formatCompact } from '../../../core/format';
import { Growing } from '../../../ui/growing';
import { RowText } from '../../../ui/row-text';
import { cvtCountryFlag } from '../country-flag';
import { cvtEnsureCareerEvolution } from '../record';
import { CE_REGIONS } from '../regions.data';
import css from './map.module.css';
import { type Market, marketsByFans, trackedAudience } from './markets';
import { restOf } from './regional-campaign';

interface MarketRowsProps {
  /** The code of the country that a campaign would be for. */
  chosen: string;
  onChoose: (code: string) => void;
  /** The number of rows that fit on a phone's screen. */
  onePhone: number;
}

/** All countries with their fans, the largest first. */
export function MarketRows({ chosen, onChoose, onePhone }: MarketRowsProps) {
  // Added up from the regions, once for all rows. The countries' figures are rounded down
  // separately, so their sum can be slightly smaller.
  const total = trackedAudience();
  return (
    <ul>
      <Growing onePhone={onePhone}>
        {marketsByFans().map((market, place) => (
          <li key={market.code}>
            <MarketRow
              market={market}
              total={total}
              isStrongest={place === 0 && market.fans > 0}
              isChosen={market.code === chosen}
              onChoose={() => onChoose(market.code)}
            />
          </li>
        ))}
      </Growing>
    </ul>
  );
}

interface MarketRowProps {
  market: Market;
  total: number;
  /**
   * True only for the first row, and only if it has fans, so no country is called the strongest in
   * an empty world.
   */
  isStrongest: boolean;
  isChosen: boolean;
  onChoose: () => void;
}

function MarketRow({ market, total, isStrongest, isChosen, onChoose }: MarketRowProps) {
  const { code, name, region, fans } = market;
  // The region is found because marketsByFans builds its markets from this same list.
  const { name: regionName, colour } = CE_REGIONS.find(({ id }) => id === region)!;
  // Momentum belongs to the region, so all its countries show the same value.
  const momentum = Math.round(cvtEnsureCareerEvolution().regions[region].momentum);
  // An active campaign takes precedence over this line in the row, even for the strongest market.
  const line = isStrongest ? 'Strongest country market' : `${regionName} · momentum ${momentum}`;
  // The region's colour reaches the stylesheet as a custom property. In the percentage below, the
  // minimum of 1 for the total gives 0% instead of NaN when there are no fans.
  return (
    <div class={`${css.market} ${isChosen ? css.chosen : ''}`} style={{ '--region': colour }}>
      <span class="sign w-8 text-center text-[23px] leading-none">{cvtCountryFlag(code)}</span>
      <RowText isPressed={isChosen} onClick={onChoose}>
        <span class="block truncate font-[640] large-text:whitespace-normal">{name}</span>
        <span class="small block truncate large-text:line-clamp-2 large-text:whitespace-normal">
          {restOf(market) ? 'Campaign active' : line}
        </span>
      </RowText>
      <span class="shrink-0 text-right">
        <b class="figure block text-[16px]">{formatCompact(fans)}</b>
        <span class="small">{Math.round((100 * fans) / Math.max(1, total))}% of audience</span>
      </span>
    </div>
  );
}
