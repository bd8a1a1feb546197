import { type Price, pay } from '../../../common/price';
import { uniform } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import { orZero } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import type { RegionId } from '../../../core/record/career-evolution';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { ceRefreshFanTiers, fansNow, fansWhoTell } from '../fanbase';
import { remember } from '../history';
import { cvtEnsureCareerEvolution, waitsFor } from '../record';
import { CE_COUNTRIES, CE_REGIONS } from '../regions.data';

/** A country or a region. */
interface CampaignTarget {
  name: string;
  region: RegionId;
  /** The code of the country. */
  code?: string;
}

export const REGIONAL_CAMPAIGN = {
  cash: 7_500,
  bookedAs: 'nowhere',
  tooPoor: ['Not enough cash', 'A regional campaign costs $7,500.'],
} satisfies Price;

/** Weeks until the next campaign in the same place. */
const REST = 4;

/** Finds a target by the code of a country or the id of a region. */
function targetOf(target: string): CampaignTarget | undefined {
  const country = CE_COUNTRIES.find(({ code }) => code === target.toUpperCase());
  if (country) return country;
  const region = CE_REGIONS.find(({ id }) => id === target);
  return region && { name: region.name, region: region.id };
}

/** How many weeks the player must wait for the next campaign there. */
export function restOf({ code, region }: CampaignTarget): number {
  const { countryCampaigns, regionalCampaigns } = cvtEnsureCareerEvolution();
  return waitsFor(code ? countryCampaigns[code] : regionalCampaigns[region], REST);
}

function checkRegionalCampaign(target: CampaignTarget): void {
  const weeks = restOf(target);
  if (weeks > 0) {
    throw new Refusal(
      'Campaign cooling down',
      sentence`You can target ${target.name} again in ${weeks} week(s).`,
    );
  }
}

const fansWonAbroad = (): number => Math.max(250, Math.floor(fansWhoTell() * uniform(0.006, 0.012)));

/** Starts a campaign in a country or region. For a month, it also gets a larger share of all new fans. */
export function cvtRegionalCampaign(where: string): void {
  const target = targetOf(where);
  if (!target) return;
  checkRegionalCampaign(target);
  const { name, region, code } = target;
  pay(REGIONAL_CAMPAIGN);

  const evolution = cvtEnsureCareerEvolution();
  const standing = evolution.regions[region];
  const { week } = state;
  const won = fansWonAbroad();
  state.fans = fansNow() + won;
  standing.fans = orZero(standing.fans) + won;
  if (code) evolution.countryBoosts[code] = orZero(evolution.countryBoosts[code]) + won;
  // From here on, only later fans are assigned to regions at the end of the week.
  evolution.fanbase.lastFanTotal = fansNow();
  ceRefreshFanTiers(evolution);
  standing.momentum = Math.min(100, orZero(standing.momentum) + 14);
  standing.campaignUntil = week + REST;
  if (code) evolution.countryCampaigns[code] = week;
  else evolution.regionalCampaigns[region] = week;
  remember({ type: 'region', week, title: `${name} campaign`, detail: `+${won}` });
  updateUI();
  showToast(sentence`${name} campaign`, sentence`+${formatCompact(won)} new fans in the market.`, 'success');
}
