import { useState } from 'preact/hooks';
import { formatCompact } from '../../../core/format';
import { Figure } from '../../../ui/figure';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { cvtEnsureCareerEvolution } from '../record';
import { CE_COUNTRIES, CE_REGIONS } from '../regions.data';
import { Arriving } from './arriving';
import { CampaignDock } from './campaign-dock';
import { lightsOfFans } from './lit-land';
import css from './map.module.css';
import { MarketRows } from './market-rows';
import { fansByRegion, trackedAudience } from './markets';
import { nextMarket, offerIn } from './offers';
import { targetOf } from './regional-campaign';
import { Warmth } from './warmth';
import { WorldMap } from './world-map';

/** A map of the fans, and campaigns for single regions. */
export function RegionsView() {
  const [chosen, choose] = useState(() => nextMarket().code);
  const { regions } = cvtEnsureCareerEvolution();
  const target = targetOf(chosen)!;
  const living = fansByRegion();
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Regional Popularity" />
      <div class="custom-scroll min-h-0 flex-1 px-edge pb-5!">
        <p class="label mt-1">Global tracked audience</p>
        <Figure size={46} class="fit-page mt-2">
          {formatCompact(trackedAudience())}
        </Figure>
        <Arriving />
        <WorldMap
          lit={lightsOfFans()}
          chosen={target.region}
          onChoose={choose}
          mark={CE_COUNTRIES.find(({ code }) => code === target.code)?.at}
        />
        <div class={`text-[14px] ${css.regions}`}>
          {CE_REGIONS.map(({ id, name, colour }) => (
            <button
              key={id}
              type="button"
              aria-pressed={chosen === id}
              class={css.region}
              style={{ '--region': colour }}
              onClick={() => choose(id)}
            >
              <span class="mb-1.5 w-full font-[640] text-[14px] text-(--region) leading-tight">{name}</span>
              <b class="figure text-[19px]">{formatCompact(living[id])}</b>
              <Warmth of={regions[id]} />
            </button>
          ))}
        </div>
        <p class="small mt-3">A campaign wins you new fans right away. {offerIn(target).afterwards}</p>
        <SectionTitle title="Country markets" />
        <MarketRows chosen={chosen} onChoose={choose} onePhone={4} />
      </div>
      <CampaignDock target={target} />
    </div>
  );
}
