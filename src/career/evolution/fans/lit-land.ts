import type { RegionId } from '../../../core/record/career-evolution';
import { state } from '../../../core/state';
import type { Place } from '../../../data/land';
import { CE_COUNTRIES, CE_REGIONS } from '../regions.data';
import { fansByRegion } from './markets';

/** The share of each region's land that is lit, from 0 to 1. */
export type Lights = Readonly<Record<RegionId, number>>;

/** A dot on a map of the fans. */
export interface LandDot {
  at: Place;
  region: RegionId;
  /** Its place in the region, from 0 near the cities to 1. The light spreads in this order. */
  order: number;
}

/** Assigns dots on land to regions. */
export const landByRegion = (dots: readonly Place[]): LandDot[] =>
  CE_REGIONS.flatMap(({ id }) => {
    const cities = CE_COUNTRIES.filter(({ region }) => region === id).map(({ at }) => at);
    const fromCity = ([east, north]: Place) =>
      Math.min(...cities.map(([x, y]) => Math.hypot(east - x, north - y)));
    return dots
      .filter((dot) => regionAt(dot) === id)
      .sort((one, other) => fromCity(one) - fromCity(other))
      .map((at, place, { length }) => ({ at, region: id, order: place / length }));
  });

/** Separates Arabia from Africa on the map. */
const isBeyondRedSea = (east: number, north: number): boolean =>
  north > 12 && east > 33 + (30 - north) * 0.56;

function regionAt([east, north]: Place): RegionId {
  if (east < -25) return north > 14 ? 'northAmerica' : 'latinAmerica';
  if (north < -10 && east > 110) return 'oceania';
  if (north > 37 && east < 42) return 'europe';
  return north <= 37 && east < 52 && !isBeyondRedSea(east, north) ? 'africa' : 'asia';
}

export const isLit = ({ region, order }: LandDot, lights: Lights): boolean => order < lights[region];

/**
 * How much of each region is lit. It depends on the artist's fame, with ten million fans as the maximum, and on the
 * region's share.
 */
export function lightsOfFans(): Lights {
  const living = fansByRegion();
  const most = Math.max(1, ...Object.values(living));
  const known = Math.min(1, Math.log10(Math.max(1, state.fans)) / 7);
  const entries = CE_REGIONS.map(({ id }) => [id, known * Math.sqrt(living[id] / most)]);
  return Object.fromEntries(entries) as Lights;
}
