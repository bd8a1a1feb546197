import { checkPrice, type Price, pay } from '../../../common/price';
import { uniform } from '../../../core/chance';
import { formatCompact, formatNumber } from '../../../core/format';
import { orZero } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import type { RegionId } from '../../../core/record/career-evolution';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { ceRefreshFanTiers, fansNow, fansWhoTell } from '../fanbase';
import { remember } from '../history';
import { cvtEnsureCareerEvolution } from '../record';
import { CE_COUNTRIES, CE_REGIONS } from '../regions.data';
import { waitsFor } from '../waits';

/** A country or a region. */
interface CampaignTarget {
  name: string;
  region: RegionId;
  /** The code of the country. */
  code?: string;
}

/** The price of a campaign. With more than a million fans, both its effect and its price grow. */
export function regionalCampaignPrice(): Price & { cash: number } {
  const cash = Math.max(7_500, 750 * Math.round(fansNow() / 100_000));
  return {
    cash,
    bookedAs: 'Promotion',
    activity: 'promotion',
    tooPoor: ['Not enough cash', sentence`A regional campaign costs $${formatNumber(cash)}.`],
  };
}

/** Weeks until the next campaign in the same place. */
const REST = 4;

/** Finds a target by the code of a country or the id of a region. */
function targetOf(target: string): CampaignTarget | undefined {
  const country = CE_COUNTRIES.find(({ code }) => code === target.toUpperCase());
  if (country) return country;
  const region = CE_REGIONS.find(({ id }) => id === target);
  return region && { name: region.name, region: region.id };
}

/** How long the player must wait for the next campaign there, as text. Null if it is possible now. */
export function restOf({ code, region }: CampaignTarget): string | null {
  const { countryCampaigns, regionalCampaigns } = cvtEnsureCareerEvolution();
  return waitsFor(code ? countryCampaigns[code] : regionalCampaigns[region], REST);
}

function checkRegionalCampaign(target: CampaignTarget): void {
  const weeks = restOf(target);
  if (weeks) {
    throw new Refusal('Campaign cooling down', sentence`You can target ${target.name} again in ${weeks}.`);
  }
  checkPrice(regionalCampaignPrice());
}

/** The number of campaigns that still have an effect. */
function runningCampaigns(): number {
  const { countryCampaigns, regionalCampaigns } = cvtEnsureCareerEvolution();
  const weeks = [...Object.values(countryCampaigns), ...Object.values(regionalCampaigns)];
  return weeks.filter((week) => waitsFor(week, REST)).length;
}

/** The new fans from a campaign. Several campaigns at the same time reach partly the same people. */
const fansWonAbroad = (): number =>
  Math.max(250, Math.floor((fansWhoTell() * uniform(0.006, 0.012)) / (1 + runningCampaigns())));

/** Starts a campaign in a country or region. For a month, it also gets a larger share of all new fans. */
export function cvtRegionalCampaign(where: string): void {
  const target = targetOf(where);
  if (!target) return;
  checkRegionalCampaign(target);
  const { name, region, code } = target;
  pay({ ...regionalCampaignPrice(), of: name });

  const evolution = cvtEnsureCareerEvolution();
  const standing = evolution.regions[region];
  const { week } = state;
  const won = fansWonAbroad();
  state.fans = fansNow() + won;
  standing.fans = orZero(standing.fans) + won;
  if (code) evolution.countryBoosts[code] = orZero(evolution.countryBoosts[code]) + won;
  // These fans have a home already. All others are assigned to regions at the end of the week.
  evolution.fanbase.lastFanTotal = orZero(evolution.fanbase.lastFanTotal) + won;
  ceRefreshFanTiers(evolution);
  standing.momentum = Math.min(100, orZero(standing.momentum) + 14);
  standing.campaignUntil = week + REST;
  if (code) evolution.countryCampaigns[code] = week;
  else evolution.regionalCampaigns[region] = week;
  remember({ type: 'region', week, title: `${name} campaign`, detail: `+${won}` });
  updateUI();
  showToast(
    sentence`Campaign in ${name}`,
    sentence`+${formatCompact(won)} new fans in the market.`,
    'success',
  );
}
