import { orZero, within } from '../../core/numbers';
import type { CareerEvolution, RegionId } from '../../core/record/career-evolution';
import { state } from '../../core/state';
import { CE_REGIONS } from './regions.data';

type Regions = CareerEvolution['regions'];

/** The artist's home region. */
export function ceCountryRegion(): RegionId {
  const code = (state.country ?? '').toUpperCase().replace(/^UK$/, 'GB');
  return CE_REGIONS.find(({ homes }) => homes.includes(code))?.id ?? 'northAmerica';
}

/** Estimates where the fans live before they are counted. The home region gets slightly more. */
export function firstRegions(fans: number): Regions {
  const home = ceCountryRegion();
  const bonus = Math.floor(fans * 0.08);
  let left = fans;
  const entries = CE_REGIONS.map(({ id, weight }, place) => {
    const share = place === CE_REGIONS.length - 1 ? left : Math.floor(fans * weight);
    left -= share;
    const more = id === home ? bonus : -Math.floor(bonus / (CE_REGIONS.length - 1));
    return [id, { fans: Math.max(0, share + more), momentum: 50, campaignUntil: 0 }];
  });
  return Object.fromEntries(entries) as Regions;
}

/** Assigns new fans to regions. If fans have left, all regions lose the same share. */
export function moveFans(regions: Regions, fans: number, difference: number): void {
  if (difference > 0) spread(regions, difference);
  const living = CE_REGIONS.reduce((sum, { id }) => sum + orZero(regions[id].fans), 0);
  if (difference >= 0 || living <= 0) return;
  for (const region of Object.values(regions))
    region.fans = Math.floor((orZero(region.fans) * fans) / living);
}

/** With this share of all new fans, a region gains momentum. */
const WARM = 0.2;

function spread(regions: Regions, newFans: number): void {
  const home = ceCountryRegion();
  for (const { id, weight } of CE_REGIONS) {
    const region = regions[id];
    const isPromoted = orZero(region.campaignUntil) >= state.week;
    const share = weight + (id === home ? 0.06 : 0) + (isPromoted ? 0.08 : 0);
    region.fans = orZero(region.fans) + Math.floor(newFans * share);
    region.momentum = within(1, orZero(region.momentum) + (share > WARM ? 1 : -0.2), 100);
  }
}
