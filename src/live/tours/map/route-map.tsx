import { useMemo } from 'preact/hooks';
import { isPlayed, type TourStop } from '../../../core/record/tour-stop';
import { placeOfCity } from '../venues/venue-catalogue';
import { isLand } from './land';
import css from './route-map.module.css';

const WIDTH = 358;
/**
 * The height for each kind of map: with all names while planning, above the dates of a running tour, and as a small
 * picture.
 */
const HEIGHTS = { plan: 204, road: 148, poster: WIDTH } as const;
/** The smallest area that the map shows, in degrees. */
const LEAST = 16;
const DOT = 5;

interface Point {
  city: string;
  x: number;
  y: number;
}

interface RouteMapProps {
  dates: readonly TourStop[];
  /** "world" shows only the places. "road" marks which part of the route is done. */
  as?: keyof typeof HEIGHTS | 'world';
}

export function RouteMap({ dates, as = 'plan' }: RouteMapProps) {
  const [isWorld, isOnTheRoad, isPoster] = [as === 'world', as === 'road', as === 'poster'];
  const cities = citiesOf(dates);
  const key = cities.join('|');
  const { points, land, height } = useMemo(() => drawMap(cities, as), [key, as]);
  const labels = isWorld || isPoster ? [] : labelled(points);
  // The current city: the one of the last show, or the first.
  const here = isOnTheRoad ? Math.max(0, citiesOf(dates.filter(isPlayed)).length - 1) : 0;
  return (
    <svg
      viewBox={`0 0 ${WIDTH} ${height}`}
      class={isPoster ? css.poster : css.map}
      role="img"
      aria-label={cities.length > 0 ? `Route: ${cities.join(', ')}` : 'No dates yet'}
    >
      <path d={land} class={css.land} />
      {isOnTheRoad && <path d={wayThrough(points.slice(here))} class={css.ahead} />}
      {!isWorld && (
        <path
          key={key}
          d={wayThrough(isOnTheRoad ? points.slice(0, here + 1) : points)}
          pathLength={1}
          class={css.way}
        />
      )}
      {points.map(({ city, x, y }, index) => (
        <circle
          key={`${city}-${index}`}
          cx={x}
          cy={y}
          r={isPoster ? 9 : isWorld ? 2.6 : index === here ? 5 : 3.5}
          class={index === here && !isWorld ? css.start : index > here && isOnTheRoad ? css.toCome : css.stop}
        />
      ))}
      {labels.map(({ city, x, y, isLeft }) => (
        <text
          key={city}
          x={x + (isLeft ? -8 : 8)}
          y={y + 3.5}
          text-anchor={isLeft ? 'end' : 'start'}
          class={css.city}
        >
          {city}
        </text>
      ))}
    </svg>
  );
}

/** The cities of the route. Several shows in a row in the same city count once. */
const citiesOf = (dates: readonly TourStop[]): string[] =>
  dates
    .filter(({ status, city }) => status !== 'cancelled' && placeOfCity(city))
    .sort((one, other) => one.scheduledWeek - other.scheduledWeek)
    .map(({ city }) => city)
    .filter((city, index, all) => city !== all[index - 1]);

interface Frame {
  middle: { latitude: number; longitude: number };
  height: number;
  /** Pixels for each degree, and the factor for degrees of longitude, which get narrower away from the equator. */
  scale: number;
  narrow: number;
}

const WORLD: Frame = { middle: { latitude: 12, longitude: 9 }, height: 148, scale: 1.09, narrow: 0.93 };

/** Zooms in as far as possible while all places and their names fit. */
function frameOf(places: readonly { latitude: number; longitude: number }[], height: number): Frame {
  if (places.length === 0) return { ...WORLD, height };
  const [south, north] = range(places.map(({ latitude }) => latitude));
  const [west, east] = range(places.map(({ longitude }) => longitude));
  const middle = { latitude: (south + north) / 2, longitude: (west + east) / 2 };
  const narrow = Math.cos((Math.min(60, Math.abs(middle.latitude)) * Math.PI) / 180);
  const scale = Math.min(
    (WIDTH - 84) / Math.max(LEAST, (east - west) * narrow),
    (height - 48) / Math.max(LEAST / 2, north - south),
  );
  return { middle, height, scale, narrow };
}

function drawMap(cities: readonly string[], as: NonNullable<RouteMapProps['as']>) {
  const places = cities.map((city) => ({ city, ...placeOfCity(city)! }));
  const frame = as === 'world' ? WORLD : frameOf(places, HEIGHTS[as]);
  const { middle, height, scale, narrow } = frame;
  const points = places.map(
    ({ city, latitude, longitude }): Point => ({
      city,
      x: round(WIDTH / 2 + (longitude - middle.longitude) * narrow * scale),
      y: round(height / 2 - (latitude - middle.latitude) * scale),
    }),
  );
  return { points, height, land: landIn(frame) };
}

/** Draws a dot wherever there is land. */
function landIn({ middle, height, scale, narrow }: Frame): string {
  let dots = '';
  for (let y = DOT / 2; y < height; y += DOT) {
    for (let x = DOT / 2; x < WIDTH; x += DOT) {
      const east = (x - WIDTH / 2) / narrow / scale;
      const latitude = middle.latitude + (height / 2 - y) / scale;
      if (Math.abs(east) <= 180 && isLand(latitude, middle.longitude + east)) dots += `M${x} ${y}h0`;
    }
  }
  return dots;
}

const range = (values: readonly number[]): [number, number] => [Math.min(...values), Math.max(...values)];

const round = (value: number): number => Math.round(value * 10) / 10;

/** Each part is a curve, so that the way there and the way back don't overlap. */
const wayThrough = (points: readonly Point[]): string =>
  points
    .map(({ x, y }, index) => {
      const from = points[index - 1];
      if (!from) return `M${x} ${y}`;
      const [bendX, bendY] = [(from.x + x) / 2 + (y - from.y) * 0.14, (from.y + y) / 2 - (x - from.x) * 0.14];
      return `Q${round(bendX)} ${round(bendY)} ${x} ${y}`;
    })
    .join('');

/** The cities whose names fit. The first and the last have priority. */
function labelled(points: readonly Point[]): (Point & { isLeft: boolean })[] {
  const taken: { left: number; right: number; y: number }[] = points.map(({ x, y }) => ({
    left: x - 5,
    right: x + 5,
    y,
  }));
  const inTurn = [...new Set([points[0], points.at(-1), ...points])].filter((point) => point !== undefined);
  const seen = new Set<string>();
  return inTurn.flatMap((point) => {
    const { city, x, y } = point;
    if (seen.has(city)) return [];
    const width = city.length * 6.2;
    for (const isLeft of [x > WIDTH * 0.6, x <= WIDTH * 0.6]) {
      const [left, right] = isLeft ? [x - 8 - width, x - 8] : [x + 8, x + 8 + width];
      const isFree =
        left > 2 &&
        right < WIDTH - 2 &&
        !taken.some((box) => Math.abs(box.y - y) < 11 && box.left < right && box.right > left);
      if (!isFree) continue;
      taken.push({ left, right, y });
      seen.add(city);
      return [{ ...point, isLeft }];
    }
    return [];
  });
}
