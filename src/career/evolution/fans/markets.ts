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

/** The countries by the fans who live there, most first. Those of a region add up to its own. */
export function marketsByFans(): Market[] {
  const { regions, countryBoosts } = cvtEnsureCareerEvolution();
  const markets = CE_REGIONS.flatMap(({ id }) => {
    const countries = CE_COUNTRIES.filter(({ region }) => region === id);
    const living = orZero(regions[id].fans);
    const won = countries.reduce((sum, { code }) => sum + orZero(countryBoosts[code]), 0);
    // Whoever was won by a campaign lives in its country. Of those who left since, all countries have lost the same part.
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

/** Everybody whose home is known. */
export const trackedAudience = (): number =>
  Object.values(cvtEnsureCareerEvolution().regions).reduce((sum, { fans }) => sum + orZero(fans), 0);
