import { useMemo } from 'preact/hooks';
import { isPlayed, type TourStop } from '../../../core/record/tour-stop';
import { inLanguage } from '../../../i18n/in-language';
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
  // The current city: the one of the last show, or the first.
  const here = isOnTheRoad ? Math.max(0, citiesOf(dates.filter(isPlayed)).length - 1) : 0;
  const labels = isWorld || isPoster ? [] : labelled(points, here);
  return (
    <svg
      viewBox={`0 0 ${WIDTH} ${height}`}
      class={isPoster ? css.poster : css.map}
      role="img"
      aria-label={cities.length > 0 ? `Route: ${cities.join(', ')}` : 'No dates yet'}
    >
      <path d={land} stroke-dasharray={`0 ${DOT}`} class={css.land} />
      {isOnTheRoad && <path d={wayThrough(points.slice(here))} class={css.ahead} />}
      {!isWorld && (
        <path
          key={key}
          d={wayThrough(isOnTheRoad ? points.slice(0, here + 1) : points)}
          pathLength={1}
          class={css.way}
        />
      )}
      {lastVisits(points, here).map((index) => {
        const { city, x, y } = points[index]!;
        return (
          <circle
            key={city}
            cx={x}
            cy={y}
            r={isPoster ? 9 : isWorld ? 2.6 : index === here ? 5 : 3.5}
            class={
              index === here && !isWorld ? css.start : index > here && isOnTheRoad ? css.toCome : css.stop
            }
          />
        );
      })}
      {labels.map(({ city, x, y, anchor }) => (
        <text
          key={city}
          x={x}
          y={y + 3.5}
          text-anchor={anchor}
          class={isOnTheRoad && city !== points[here]?.city ? css.elsewhere : css.city}
        >
          {inLanguage(city)}
        </text>
      ))}
    </svg>
  );
}

/** Tours come back to the same cities. Each has one dot, for its last visit, and the current one lies on top. */
function lastVisits(points: readonly Point[], here: number): number[] {
  const visits = new Map(points.map(({ city }, index) => [city, index]));
  const current = points[here];
  if (!current) return [];
  visits.delete(current.city);
  return [...visits.values(), here];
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

/** Lines across all land. They are dotted, which is much faster to draw than thousands of dots. */
function landIn({ middle, height, scale, narrow }: Frame): string {
  let lines = '';
  for (let y = DOT / 2; y < height; y += DOT) {
    let isOnLand = false;
    for (let x = DOT / 2; x < WIDTH; x += DOT) {
      const east = (x - WIDTH / 2) / narrow / scale;
      const latitude = middle.latitude + (height / 2 - y) / scale;
      const isDry = Math.abs(east) <= 180 && isLand(latitude, middle.longitude + east);
      if (isDry) lines += isOnLand ? `h${DOT}` : `M${x} ${y}h1`;
      isOnLand = isDry;
    }
  }
  return lines;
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

interface Label {
  city: string;
  x: number;
  y: number;
  anchor: 'start' | 'middle' | 'end';
}

interface Box {
  left: number;
  right: number;
  y: number;
}

/** The room that other names leave to each side of the current city. */
const ELBOW = 18;

/** The names that fit. The current city always has one, then the next, the first and the last get theirs. */
function labelled(points: readonly Point[], here: number): Label[] {
  const taken: Box[] = points.map(({ x, y }, place) => {
    const room = place === here ? ELBOW : 5;
    return { left: x - room, right: x + room, y };
  });
  const inTurn = [points[here], points[here + 1], points[0], points.at(-1), ...points];
  const named = new Map<string, Label>();
  for (const point of inTurn) {
    if (!point || named.has(point.city)) continue;
    const isHere = named.size === 0;
    // The room around the current city is for its own name.
    const inTheWay = isHere ? taken.filter((_, place) => place !== here) : taken;
    const places = placesAt(point);
    const free = places.find(({ box }) => isFree(box, inTheWay)) ?? (isHere && places[2]);
    if (!free) continue;
    taken.push(free.box);
    named.set(point.city, free.label);
  }
  return [...named.values()];
}

interface Place {
  label: Label;
  box: Box;
}

/** Chinese characters, kana and Hangul are nearly twice as wide as Latin letters. */
const widthOf = (name: string): number =>
  [...name].reduce((sum, letter) => sum + (letter >= '\u1100' ? 11 : 6.2), 0);

/** Where the name of a city can stand: beside its dot, or else above or below it. */
function placesAt({ city, x, y }: Point): Place[] {
  const width = widthOf(inLanguage(city));
  const middle = Math.min(Math.max(x, width / 2 + 3), WIDTH - width / 2 - 3);
  const at = (anchor: Label['anchor'], labelX: number, labelY: number, left: number): Place => ({
    label: { city, x: labelX, y: labelY, anchor },
    box: { left, right: left + width, y: labelY },
  });
  const beside = [at('start', x + 8, y, x + 8), at('end', x - 8, y, x - 8 - width)];
  if (x > WIDTH * 0.6) beside.reverse();
  const besides = [y - 14, y + 14].map((labelY) => at('middle', middle, labelY, middle - width / 2));
  if (y < 24) besides.reverse();
  return [...beside, ...besides];
}

const isFree = ({ left, right, y }: Box, taken: readonly Box[]): boolean =>
  left > 2 &&
  right < WIDTH - 2 &&
  !taken.some((box) => Math.abs(box.y - y) < 11 && box.left < right && box.right > left);
