import { orZero } from '../../../core/numbers';
import type { RegionId } from '../../../core/record/career-evolution';
import { state } from '../../../core/state';
import { ceRefreshFanTiers, fansNow } from '../fanbase';
import { cvtEnsureCareerEvolution } from '../record';

/** A country or a region. */
export interface CampaignTarget {
  name: string;
  region: RegionId;
  /** The code of the country. */
  code?: string;
}

/** Adds new fans whose home is known. All others are assigned to regions at the end of the week. */
export function settleFans({ region, code }: CampaignTarget, won: number): void {
  const evolution = cvtEnsureCareerEvolution();
  const { regions, countryBoosts, fanbase } = evolution;
  state.fans = fansNow() + won;
  regions[region].fans = orZero(regions[region].fans) + won;
  if (code) countryBoosts[code] = orZero(countryBoosts[code]) + won;
  fanbase.lastFanTotal = orZero(fanbase.lastFanTotal) + won;
  ceRefreshFanTiers(evolution);
}
