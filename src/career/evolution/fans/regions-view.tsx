import { useState } from 'preact/hooks';
import { inDollars } from '../../../common/price';
import { atLuck } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import { orZero } from '../../../core/numbers';
import type { RegionId } from '../../../core/record/career-evolution';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { Figure } from '../../../ui/figure';
import { Growing } from '../../../ui/growing';
import { MainButton } from '../../../ui/main-button';
import { RowText } from '../../../ui/row-text';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { cvtCountryFlag } from '../country-flag';
import { fansNow } from '../fanbase';
import { cvtEnsureCareerEvolution } from '../record';
import { CE_COUNTRIES, CE_REGIONS } from '../regions.data';
import css from './map.module.css';
import { fansByRegion, type Market, marketsByFans, trackedAudience } from './markets';
import {
  checkRegionalCampaign,
  cvtRegionalCampaign,
  fansWonAbroad,
  regionalCampaignPrice,
  restOf,
  targetOf,
} from './regional-campaign';
import { Warmth } from './warmth';
import { WorldMap } from './world-map';

/** A map of the fans, and campaigns for single regions. */
export function RegionsView() {
  const markets = marketsByFans();
  const [chosen, choose] = useState(markets[0]!.code);
  const { regions, fanbase, break: pause } = cvtEnsureCareerEvolution();
  const target = targetOf(chosen)!;
  const living = fansByRegion();
  const most = Math.max(1, ...Object.values(living));
  const total = trackedAudience();
  const arriving = fansNow() - orZero(fanbase.lastFanTotal);
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Regional Popularity" />
      <div class="custom-scroll min-h-0 flex-1 px-edge pb-5!">
        <p class="label mt-1">Global tracked audience</p>
        <Figure size={46} class="mt-2">
          {formatCompact(total)}
        </Figure>
        {arriving > 0 && (
          <p class="small mt-1.5">
            {formatCompact(arriving)} more have come{' '}
            {fanbase.restTotal === undefined ? 'this week' : 'since your break began'}.{' '}
            {pause.active ? 'Your first week back' : 'Next week'} says from where.
          </p>
        )}
        <WorldMap
          lit={litBy(living, most)}
          chosen={target.region}
          onChoose={choose}
          mark={CE_COUNTRIES.find(({ code }) => code === target.code)?.at}
        />
        <div class={css.regions}>
          {CE_REGIONS.map(({ id, name, colour }) => (
            <button
              key={id}
              type="button"
              aria-pressed={chosen === id}
              class={css.region}
              style={{ '--region': colour }}
              onClick={() => choose(id)}
            >
              <span class="block font-[640] text-[14px] leading-tight" style={{ color: colour }}>
                {name}
              </span>
              <span class="mt-1.5 flex flex-wrap items-baseline justify-between gap-x-2">
                <b class="figure text-[19px]">{formatCompact(living[id])}</b>
                <Warmth of={regions[id]} />
              </span>
            </button>
          ))}
        </div>
        <p class="small mt-3">
          A campaign wins people at once. For four weeks after it, more of all new fans live in its region,
          and other campaigns win fewer.
        </p>
        <SectionTitle title="Country markets" />
        <ul>
          <Growing onePhone={6}>
            {markets.map((market, place) => (
              <li key={market.code}>
                <MarketRow
                  market={market}
                  total={total}
                  isStrongest={place === 0 && market.fans > 0}
                  isChosen={market.code === chosen}
                  onChoose={() => choose(market.code)}
                />
              </li>
            ))}
          </Growing>
        </ul>
      </div>
      {/* The second half of a double tap must not pay again. */}
      <footer key={state.fans} class="rests-first sheet-dock">
        <p class="small text-center">
          <b class="text-ink">{target.name}</b> · {expected()} new fans
        </p>
        <MainButton
          icon="bullhorn"
          obstacle={whyNot(() => checkRegionalCampaign(target))}
          onClick={() => cvtRegionalCampaign(chosen)}
        >
          Campaign · {inDollars(regionalCampaignPrice())}
        </MainButton>
      </footer>
    </div>
  );
}

/** The range from the worst to the best luck. */
const expected = (): string =>
  [...new Set([0, 1].map((luck) => formatCompact(atLuck(luck, fansWonAbroad))))].join(' to ');

/**
 * The brightness of each region on the map. It depends on the artist's fame, with ten million fans as the maximum, and
 * on the region's share.
 */
function litBy(living: Record<RegionId, number>, most: number): Record<RegionId, number> {
  const known = Math.min(1, Math.log10(Math.max(1, state.fans)) / 7);
  const entries = CE_REGIONS.map(({ id }) => [id, known * Math.sqrt(living[id] / most)]);
  return Object.fromEntries(entries) as Record<RegionId, number>;
}

interface MarketRowProps {
  market: Market;
  total: number;
  isStrongest: boolean;
  isChosen: boolean;
  onChoose: () => void;
}

function MarketRow({ market, total, isStrongest, isChosen, onChoose }: MarketRowProps) {
  const { code, name, region, fans } = market;
  const { name: regionName, colour } = CE_REGIONS.find(({ id }) => id === region)!;
  const momentum = Math.round(cvtEnsureCareerEvolution().regions[region].momentum);
  const line = isStrongest ? 'Strongest country market' : `${regionName} · momentum ${momentum}`;
  return (
    <div class={`${css.market} ${isChosen ? css.chosen : ''}`} style={{ '--region': colour }}>
      <span class="sign w-8 text-center text-[23px] leading-none">{cvtCountryFlag(code)}</span>
      <RowText isPressed={isChosen} onClick={onChoose}>
        <span class="block truncate font-[640]">{name}</span>
        <span class="small block truncate">{restOf(market) ? 'Campaign active' : line}</span>
      </RowText>
      <span class="shrink-0 text-right">
        <b class="figure block text-[16px]">{formatCompact(fans)}</b>
        <span class="small">{Math.round((100 * fans) / Math.max(1, total))}% of audience</span>
      </span>
    </div>
  );
}
