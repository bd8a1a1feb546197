/*
 * Lays out the fan total, the globe and a row for each entry of `MARKETS`, where a button starts a
 * campaign in that country. The component stores no figures: each render computes them from
 * `fansNow`, so the total and the rows agree. A tap goes to `runCountryPromo`, which pays first,
 * then changes the state and calls `updateUI`. The price shown is the `cash` of the same
 * `COUNTRY_CAMPAIGN` that is paid, so the two can't drift apart.
 */
import { useRef } from 'preact/hooks';
import { formatMoney, formatNumber } from '../../core/format';
import { Figure } from '../../ui/figure';
import { ScreenHeader } from '../../ui/screen-header';
import { useBackToTop } from '../../ui/use-back-to-top';
import { useLive } from '../../ui/use-live';
import { fansNow } from '../evolution/fanbase';
import { CampaignButton } from '../evolution/fans/campaign-button';
import { Globe } from './globe/globe';
import { COUNTRY_CAMPAIGN, fansIn, runCountryPromo } from './in-a-country';
import { MARKETS } from './markets.data';
import css from './reach.module.css';
import { reachVisits } from './visits';

/** Shows where the fans live, and lets the player win more. */
export function ReachView() {
  const screen = useRef<HTMLDivElement>(null);
  // The count serves only as a signal. `scrollReachToTop` raises it by one for each visit, so it
  // changes even when the screen never left the page.
  useBackToTop(screen, useLive(reachVisits));
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Global Reach" />
      <div ref={screen} class={`grx-screen ${css.screen}`}>
        <section class="px-edge text-center">
          <p class="label">Fans worldwide</p>
          <Figure size={46} class="mt-2">
            {formatNumber(fansNow())}
          </Figure>
        </section>
        <Globe class={css.globe} />
        <ul class="relative px-edge">
          {MARKETS.map((market) => (
            <li
              key={market.name}
              class="flex min-h-16 items-center gap-3 border-line border-b py-2 last:border-0"
            >
              <span class="sign w-8 text-center text-[23px] leading-none">{market.flag}</span>
              <span class="min-w-0 flex-1">
                <span class="block font-[640] leading-tight">{market.name}</span>
                <b class="figure mt-1 block text-[16px]">{formatNumber(fansIn(market))}</b>
              </span>
              <CampaignButton
                country={market.name}
                price={formatMoney(COUNTRY_CAMPAIGN.cash)}
                onClick={() => runCountryPromo(market.name)}
              />
            </li>
          ))}
        </ul>
      </div>
    </div>
  );
}
