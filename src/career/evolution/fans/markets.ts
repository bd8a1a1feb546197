import { orZero } from '../../../core/numbers';
import type { RegionId } from '../../../core/record/career-evolution';
import { cvtEnsureCareerEvolution } from '../record';
import { CE_COUNTRIES, CE_REGIONS } from '../regions.data';

export interface Market {
  code: string;
  name: string;
  region: RegionId;
  fans: number;
}

/** The fans in each region. The stored figures can overlap, so they are scaled to match the total number of fans. */
function fansByRegion(): Record<RegionId, number> {
  const { regions, fanbase } = cvtEnsureCareerEvolution();
  const counted = CE_REGIONS.reduce((sum, { id }) => sum + orZero(regions[id].fans), 0);
  const share = counted > 0 ? Math.min(1, orZero(fanbase.lastFanTotal) / counted) : 0;
  const entries = CE_REGIONS.map(({ id }) => [id, Math.floor(orZero(regions[id].fans) * share)]);
  return Object.fromEntries(entries) as Record<RegionId, number>;
}

/** Countries by number of fans, the largest first. Their sum matches the regions. */
export function marketsByFans(): Market[] {
  const { countryBoosts } = cvtEnsureCareerEvolution();
  const regions = fansByRegion();
  const markets = CE_REGIONS.flatMap(({ id }) => {
    const countries = CE_COUNTRIES.filter(({ region }) => region === id);
    const living = regions[id];
    const won = countries.reduce((sum, { code }) => sum + orZero(countryBoosts[code]), 0);
    // Fans won by a campaign live in its country. If fans have left since, all countries lost the same share.
    const stayed = won > 0 ? Math.min(1, living / won) : 0;
    return countries.map(({ code, name, region, share }) => ({
      code,
      name,
      region,
      fans: Math.floor((living - won * stayed) * share + orZero(countryBoosts[code]) * stayed),
    }));
  });
  return markets.sort((one, other) => other.fans - one.fans);
}

/** All fans who have been assigned to a region. */
export const trackedAudience = (): number =>
  Object.values(fansByRegion()).reduce((sum, fans) => sum + fans, 0);
