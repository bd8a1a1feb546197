/*
 * Shows the tracked audience as one large figure, then a card for each country with its fans, its
 * share and a button for a campaign there. The cards take their order and counts from
 * marketsByFans, and their shares are measured against the sum of the regions. The button calls
 * cvtRegionalCampaign directly with the country's code, so a tap pays and changes the fans without
 * a step in between.
 */
import { formatCompact, formatMoney } from '../../../core/format';
import { cvtCountryFlag } from '../../../data/countries';
import { Figure } from '../../../ui/figure';
import { Growing } from '../../../ui/growing';
import { Page } from '../../../ui/page';
import { ProgressBar } from '../../../ui/progress-bar';
import { PaneHead } from '../pane-head';
import { cvtEnsureCareerEvolution } from '../record';
import { CE_REGIONS } from '../regions.data';
import { CampaignButton } from './campaign-button';
import { type Market, marketsByFans, trackedAudience } from './markets';
import { cvtRegionalCampaign, REGIONAL_CAMPAIGN, restOf } from './regional-campaign';

/** The fans in each country, and campaigns that win more of them. */
export function RegionsView() {
  // The sum over the regions, not state.fans: fans who have not been assigned to a region yet are
  // missing from it.
  const total = trackedAudience();
  return (
    <Page title="Regions">
      <PaneHead caption="FEATURE 14" title="Regional Popularity">
        Track real country markets and fund targeted campaigns that change your regional momentum.
      </PaneHead>
      <p class="label">GLOBAL TRACKED AUDIENCE</p>
      <Figure size={46} class="fit-page mt-2 mb-4">
        {formatCompact(total)}
      </Figure>
      <ul class="grid gap-2">
        <Growing onePhone={5}>
          {marketsByFans().map((market, place) => (
            <MarketRow key={market.code} market={market} total={total} isStrongest={place === 0} />
          ))}
        </Growing>
      </ul>
    </Page>
  );
}

interface MarketRowProps {
  market: Market;
  total: number;
  isStrongest: boolean;
}

/**
 * One country's card. The button's state comes from restOf(market), which goes by the country's
 * code, so a campaign in one country leaves its neighbours' buttons as they are. The price on the
 * button is read from REGIONAL_CAMPAIGN, the same object that the campaign pays with.
 */
function MarketRow({ market, total, isStrongest }: MarketRowProps) {
  const { code, name, region, fans } = market;
  // The region is found because marketsByFans takes its markets from CE_REGIONS.
  const { name: regionName, colour } = CE_REGIONS.find(({ id }) => id === region)!;
  // Stored for the region as a whole, so a campaign in one country raises the number on its
  // neighbours' cards, too.
  const momentum = Math.round(cvtEnsureCareerEvolution().regions[region].momentum);
  // At least 1, so the bar keeps a visible start: 3 of 1,000 fans round to 0 and show as 1%.
  // Because of this, the percentages can add up to more than 100.
  const percent = Math.max(1, Math.round((100 * fans) / Math.max(1, total)));
  return (
    <li class="card">
      <div class="flex items-center gap-3">
        <span class="sign w-8 text-center text-[23px] leading-none">{cvtCountryFlag(code)}</span>
        <span class="min-w-0 flex-1">
          <b class="block font-[680] leading-tight">{name}</b>
          <span class="small mt-0.5 block">
            {isStrongest ? 'Strongest country market' : `${regionName} · momentum ${momentum}`}
          </span>
        </span>
        <b class="figure text-[17px]">{formatCompact(fans)}</b>
      </div>
      <ProgressBar value={percent / 100} colour={colour} class="mt-3 mb-2.5" />
      <div class="flex flex-wrap items-center justify-between gap-x-3 gap-y-2">
        <span class="small">{percent}% of audience</span>
        <CampaignButton
          country={name}
          price={formatMoney(REGIONAL_CAMPAIGN.cash)}
          isActive={restOf(market) > 0}
          onClick={() => cvtRegionalCampaign(code)}
        />
      </div>
    </li>
  );
}
