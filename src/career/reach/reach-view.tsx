import { useRef, useState } from 'preact/hooks';
import { formatCompact, formatNumber } from '../../core/format';
import { Figure } from '../../ui/figure';
import { ScreenHeader } from '../../ui/screen-header';
import { useBackToTop } from '../../ui/use-back-to-top';
import { useLive } from '../../ui/use-live';
import { fansNow } from '../evolution/fanbase';
import { Arriving } from '../evolution/fans/arriving';
import { CampaignDock } from '../evolution/fans/campaign-dock';
import { lightsOfFans } from '../evolution/fans/lit-land';
import { MarketRows } from '../evolution/fans/market-rows';
import { nextMarket } from '../evolution/fans/offers';
import { CE_COUNTRIES } from '../evolution/regions.data';
import { fansInReach } from './fans-in-reach';
import { Globe } from './globe/globe';
import css from './reach.module.css';
import { reachVisits } from './visits';

/** Shows where the fans live, and lets the player win more. */
export function ReachView() {
  const screen = useRef<HTMLDivElement>(null);
  useBackToTop(screen, useLive(reachVisits));
  const [chosen, choose] = useState(() => nextMarket().code);
  const country = CE_COUNTRIES.find(({ code }) => code === chosen)!;
  const missing = fansInReach();

  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Global Reach" />
      <div ref={screen} class={`grx-screen ${css.screen}`}>
        <section class="px-edge text-center">
          <p class="label">Fans worldwide</p>
          <Figure size={46} class="mt-2">
            {formatNumber(fansNow())}
          </Figure>
          <Arriving />
        </section>
        <Globe class={css.globe} lights={lightsOfFans()} chosen={country.at} />
        <div class="relative px-edge">
          {fansNow() === 0 && (
            <p class="small pb-2 text-center text-ink-3">No one out there knows you yet.</p>
          )}
          <MarketRows chosen={chosen} onChoose={choose} onePhone={6} />
        </div>
      </div>
      {/* The campaign only comes first if it helps the player. */}
      <CampaignDock target={country} isQuiet={missing === 0}>
        {missing > 0 && <> · {formatCompact(missing)} more to the next level</>}
      </CampaignDock>
    </div>
  );
}
