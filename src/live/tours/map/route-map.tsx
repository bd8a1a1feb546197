import { useMemo } from 'preact/hooks';
import type { TourStop } from '../../../core/record/tour-stop';
import { route } from '../route/route';
import { placeOfCity } from '../venues/venue-catalogue';
import { isLand } from './land';
import css from './route-map.module.css';

const WIDTH = 358;
const HEIGHT = 204;
/** In degrees: the map shows no less. */
const LEAST = 16;
const DOT = 6;

interface Point {
  city: string;
  x: number;
  y: number;
}

/** The way of a tour over the globe, in the order of its weeks. */
export function RouteMap({ dates }: { dates: readonly TourStop[] }) {
  const cities = citiesOf(dates);
  const key = cities.join('|');
  const { points, land } = useMemo(() => drawMap(cities), [key]);
  const labels = labelled(points);
  return (
    <svg
      viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
      class={css.map}
      role="img"
      aria-label={cities.length > 0 ? `Route: ${cities.join(', ')}` : 'No dates yet'}
    >
      <path d={land} class={css.land} />
      <path key={key} d={wayThrough(points)} pathLength={1} class={css.way} />
      {points.map(({ city, x, y }, index) => (
        <circle
          key={`${city}-${index}`}
          cx={x}
          cy={y}
          r={index === 0 ? 5 : 3.5}
          class={index === 0 ? css.start : css.stop}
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

/** Several nights in one city are one point. */
const citiesOf = (dates: readonly TourStop[]): string[] =>
  route(dates)
    .map(({ stop }) => stop.city)
    .filter((city, index, all) => city !== all[index - 1] && placeOfCity(city));

function drawMap(cities: readonly string[]): { points: Point[]; land: string } {
  const places = cities.map((city) => ({ city, ...placeOfCity(city)! }));
  const [south, north] = range(
    places.map(({ latitude }) => latitude),
    [-35, 62],
  );
  const [west, east] = range(
    places.map(({ longitude }) => longitude),
    [-130, 155],
  );
  const middle = { latitude: (south + north) / 2, longitude: (west + east) / 2 };
  // Away from the equator a degree is less wide.
  const narrow = Math.cos((Math.min(60, Math.abs(middle.latitude)) * Math.PI) / 180);
  const scale = Math.min(
    (WIDTH - 84) / Math.max(LEAST, (east - west) * narrow),
    (HEIGHT - 48) / Math.max(LEAST / 2, north - south),
  );
  const points = places.map(({ city, latitude, longitude }) => ({
    city,
    x: round(WIDTH / 2 + (longitude - middle.longitude) * narrow * scale),
    y: round(HEIGHT / 2 - (latitude - middle.latitude) * scale),
  }));
  let land = '';
  for (let y = DOT / 2; y < HEIGHT; y += DOT) {
    for (let x = DOT / 2; x < WIDTH; x += DOT) {
      const longitude = middle.longitude + (x - WIDTH / 2) / narrow / scale;
      const isOnGlobe = Math.abs(longitude - middle.longitude) <= 180;
      if (isOnGlobe && isLand(middle.latitude + (HEIGHT / 2 - y) / scale, longitude)) land += `M${x} ${y}h0`;
    }
  }
  return { points, land };
}

const range = (values: readonly number[], otherwise: [number, number]): [number, number] =>
  values.length > 0 ? [Math.min(...values), Math.max(...values)] : otherwise;

const round = (value: number): number => Math.round(value * 10) / 10;

/** Each leg is a bow: a way back doesn't lie on the way there. */
const wayThrough = (points: readonly Point[]): string =>
  points
    .map(({ x, y }, index) => {
      const from = points[index - 1];
      if (!from) return `M${x} ${y}`;
      const [bendX, bendY] = [(from.x + x) / 2 + (y - from.y) * 0.14, (from.y + y) / 2 - (x - from.x) * 0.14];
      return `Q${round(bendX)} ${round(bendY)} ${x} ${y}`;
    })
    .join('');

/** The cities whose names have room. The first and the last come before the others. */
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
