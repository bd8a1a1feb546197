import type { RegionId } from '../../../core/record/career-evolution';
import { isInside } from '../../reach/globe/dots';
import { LAND } from '../../reach/globe/land.data';
import { CE_COUNTRIES, CE_REGIONS } from '../regions.data';
import css from './map.module.css';

type Place = readonly [east: number, north: number];

const STEP = 4.6;
const [WEST, EAST, SOUTH, NORTH] = [-168, 180, -56, 76];

/** Separates Arabia from Africa on the map. */
const isBeyondRedSea = (east: number, north: number): boolean =>
  north > 12 && east > 33 + (30 - north) * 0.56;

function regionAt([east, north]: Place): RegionId {
  if (east < -25) return north > 14 ? 'northAmerica' : 'latinAmerica';
  if (north < -10 && east > 110) return 'oceania';
  if (north > 37 && east < 42) return 'europe';
  return north <= 37 && east < 52 && !isBeyondRedSea(east, north) ? 'africa' : 'asia';
}

const gridOf = (from: number, to: number): number[] =>
  Array.from({ length: Math.floor((to - from) / STEP) + 1 }, (_, place) => from + place * STEP);

const LAND_DOTS: readonly Place[] = gridOf(SOUTH, NORTH).flatMap((north) =>
  gridOf(WEST, EAST)
    .map((east): Place => [east, north])
    .filter(([east]) => LAND.some((outline) => isInside(outline, east, north))),
);

/** The dots on the map that belong to each region. A dot belongs to the region of the nearest city. */
const DOTS_OF = new Map(
  CE_REGIONS.map(({ id }) => {
    const cities = CE_COUNTRIES.filter(({ region }) => region === id).map(({ at }) => at);
    const fromCity = ([east, north]: Place) =>
      Math.min(...cities.map(([x, y]) => Math.hypot(east - x, north - y)));
    const dots = LAND_DOTS.filter((dot) => regionAt(dot) === id);
    return [id, dots.sort((one, other) => fromCity(one) - fromCity(other))];
  }),
);

const drawn = (dots: readonly Place[]): string =>
  dots.map(([east, north]) => `M${(east - WEST).toFixed(1)} ${(NORTH - north).toFixed(1)}h0`).join('');

interface WorldMapProps {
  /** The share of each region that is lit, from 0 to 1. */
  lit: Readonly<Record<RegionId, number>>;
  /** The highlighted region. */
  chosen?: RegionId;
  /** A place that is marked with rings. */
  mark?: Place;
  onChoose: (region: RegionId) => void;
}

/** The touch areas of the regions, from north-west to south-east. */
const FIELDS: Readonly<
  Record<RegionId, readonly [west: number, north: number, east: number, south: number]>
> = {
  northAmerica: [WEST, NORTH, -30, 16],
  latinAmerica: [-100, 16, -30, SOUTH],
  europe: [-30, NORTH, 42, 37],
  africa: [-30, 37, 48, SOUTH],
  asia: [42, NORTH, EAST, -8],
  oceania: [100, -8, EAST, SOUTH],
};

const share = (part: number, whole: number): string => `${(100 * part) / whole}%`;

/** A map that shows where the fans live. The light spreads from the cities. */
export const WorldMap = ({ lit, chosen, mark, onChoose }: WorldMapProps) => (
  <div class={css.map}>
    <svg
      viewBox={`0 0 ${EAST - WEST} ${NORTH - SOUTH}`}
      role="img"
      aria-label="The world, lit where your fans live"
    >
      {CE_REGIONS.map(({ id, colour }) => {
        const dots = DOTS_OF.get(id)!;
        const awake = Math.ceil(dots.length * lit[id]);
        return (
          <g key={id} style={{ '--region': colour }} class={chosen && chosen !== id ? css.quiet : undefined}>
            <path class={css.land} d={drawn(dots.slice(awake))} />
            <path class={css.light} d={drawn(dots.slice(0, awake))} />
          </g>
        );
      })}
      {mark && <circle class={css.mark} cx={mark[0] - WEST} cy={NORTH - mark[1]} r="7" />}
    </svg>
    {/* Hidden from screen readers, because the list of regions offers the same. */}
    {CE_REGIONS.map(({ id }) => {
      const [west, north, east, south] = FIELDS[id];
      return (
        <button
          key={id}
          type="button"
          tabIndex={-1}
          aria-hidden="true"
          class="absolute"
          style={{
            left: share(west - WEST, EAST - WEST),
            width: share(east - west, EAST - WEST),
            top: share(NORTH - north, NORTH - SOUTH),
            height: share(north - south, NORTH - SOUTH),
          }}
          onClick={() => onChoose(id)}
        />
      );
    })}
  </div>
);
