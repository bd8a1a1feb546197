import type { RegionId } from '../../../core/record/career-evolution';
import { landGrid, type Place } from '../../../data/land';
import { CE_REGIONS } from '../regions.data';
import { isLit, type LandDot, type Lights, landByRegion } from './lit-land';
import css from './map.module.css';

const [WEST, EAST, SOUTH, NORTH] = [-168, 180, -56, 76];

const DOTS = landByRegion(landGrid(4.6, { west: WEST, east: EAST, south: SOUTH, north: NORTH }));

const drawn = (dots: readonly LandDot[]): string =>
  dots
    .map(({ at: [east, north] }) => `M${(east - WEST).toFixed(1)} ${(NORTH - north).toFixed(1)}h0`)
    .join('');

interface WorldMapProps {
  lit: Lights;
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

/** The region at a point of the map, given in shares of its width and height. */
function regionAt(x: number, y: number): RegionId | undefined {
  const east = WEST + x * (EAST - WEST);
  const north = NORTH - y * (NORTH - SOUTH);
  return CE_REGIONS.findLast(({ id }) => {
    const [left, top, right, bottom] = FIELDS[id];
    return left <= east && east <= right && bottom <= north && north <= top;
  })?.id;
}

/** A map that shows where the fans live. The light spreads from the cities. */
export const WorldMap = ({ lit, chosen, mark, onChoose }: WorldMapProps) => (
  <div class={css.map}>
    <svg
      viewBox={`0 0 ${EAST - WEST} ${NORTH - SOUTH}`}
      role="img"
      aria-label="The world, lit where your fans live"
    >
      {CE_REGIONS.map(({ id, colour }) => {
        const dots = DOTS.filter(({ region }) => region === id);
        return (
          <g key={id} style={{ '--region': colour }} class={chosen && chosen !== id ? css.quiet : undefined}>
            <path class={css.land} d={drawn(dots.filter((dot) => !isLit(dot, lit)))} />
            <path class={css.light} d={drawn(dots.filter((dot) => isLit(dot, lit)))} />
          </g>
        );
      })}
      {mark && <circle class={css.mark} cx={mark[0] - WEST} cy={NORTH - mark[1]} r="7" />}
    </svg>
    {/* Hidden from screen readers, because the list of regions offers the same. */}
    <button
      type="button"
      tabIndex={-1}
      aria-hidden="true"
      class="absolute inset-0"
      onClick={({ offsetX, offsetY, currentTarget: { clientWidth, clientHeight } }) => {
        const region = regionAt(offsetX / clientWidth, offsetY / clientHeight);
        if (region) onChoose(region);
      }}
    />
  </div>
);
