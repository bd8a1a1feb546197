import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { inDollars, whyNotPay } from '../../common/price';
import { formatCompact } from '../../core/format';
import { state } from '../../core/state';
import { Figure } from '../../ui/figure';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { ScreenHeader } from '../../ui/screen-header';
import { useLive } from '../../ui/use-live';
import { campaignPrice, runCountryPromo } from './country-campaign';
import { fansByMarket, headCount } from './fans-by-market';
import { fansInReach } from './fans-in-reach';
import { Globe } from './globe/globe';
import css from './reach.module.css';
import { reachVisits } from './visits';

/** Shows where the fans live, and lets the player win more. */
export function ReachView() {
  const screen = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => screen.current?.scrollTo(0, 0), [useLive(reachVisits)]);
  const { fans } = state;
  const markets = fansByMarket(fans);
  const [chosen, choose] = useState(0);
  const market = markets[chosen]!;
  const largest = markets[0]!.share;
  const counted = markets.reduce((sum, { share }) => sum + share, 0);

  const missing = fansInReach();
  const price = campaignPrice();
  // The worldwide campaign only comes first if it helps the player.
  const CampaignButton = missing > 0 ? MainButton : PlainButton;

  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Global Reach" />
      <div ref={screen} class={`grx-screen ${css.screen}`}>
        <section class="px-edge text-center">
          <p class="label">Fans worldwide</p>
          <Figure size={46} class="mt-2">
            {headCount(fans)}
          </Figure>
        </section>
        <Globe
          class={css.globe}
          lights={markets.map(({ longitude, latitude, share, fans: living }, place) => ({
            longitude,
            latitude,
            strength: living > 0 ? glowOf(fans) * Math.sqrt(share / largest) : 0,
            isChosen: place === chosen,
          }))}
        />
        <ul class={css.markets}>
          {markets.map(({ name, flag, share, fans: living }, place) => (
            <li key={name}>
              <button
                type="button"
                aria-pressed={place === chosen}
                class={css.market}
                onClick={() => choose(place)}
              >
                <span class={`sign ${css.flag}`}>{flag}</span>
                <span class="min-w-0 flex-1">
                  <span class="flex items-baseline justify-between gap-3">
                    <span class="truncate font-[640]">{name}</span>
                    <b class="figure text-[16px]">{headCount(living)}</b>
                  </span>
                  <span class="mt-2 flex items-center gap-3">
                    <i class={css.bar} style={{ '--part': living > 0 ? share / largest : 0 }} />
                    <span class="small min-w-8 text-right">
                      {living > 0 && `${Math.round(100 * share)}%`}
                    </span>
                  </span>
                </span>
              </button>
            </li>
          ))}
        </ul>
        <p class="small px-edge pt-3 text-center text-ink-3">
          {fans > 0
            ? `${Math.round(100 * (1 - counted))}% live everywhere else.`
            : 'Nobody out there knows you yet.'}
        </p>
      </div>
      {/* The second half of a double tap must not pay again. */}
      <footer key={fans} class={`rests-first ${css.dock}`}>
        <p class="small text-center">
          <b class="text-ink">{market.name}</b> · 500 to 1,499 new fans
          {missing > 0 && <> · {formatCompact(missing)} more to the next level</>}
        </p>
        <CampaignButton
          icon="bullhorn"
          obstacle={whyNotPay(price)}
          onClick={() => runCountryPromo(market.name)}
        >
          Run campaign · {inDollars(price)}
        </CampaignButton>
      </footer>
    </div>
  );
}

/** The brightness of the lights. It is highest with ten million fans. */
const glowOf = (fans: number): number => Math.min(1, 0.2 + 0.8 * (Math.log10(fans) / 7));
