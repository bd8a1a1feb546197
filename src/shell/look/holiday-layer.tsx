/*
 * Draws the lights and the snow for as long as the live values in `holidays.ts` ask for them.
 * `Snow` keeps its own list of flakes, to which a timer adds. The number of the snowfall is its
 * key, so a new snowfall starts with an empty list.
 */
import { useEffect, useState } from 'preact/hooks';
import { seeded } from '../../core/chance';
import { now } from '../../core/clock';
import { useLive } from '../../ui/use-live';
import { areLightsUp, snowfall } from './holidays';
import './look.css';

const BULBS = Array.from({ length: 15 }, (_, place) => place);

/** Decorations over the whole game. They don't block taps. */
export function HolidayLayer() {
  const isLit = useLive(areLightsUp);
  const fall = useLive(snowfall);
  return (
    <>
      {isLit && (
        <div id="xmas-lights" aria-hidden="true">
          {BULBS.map((bulb) => (
            <span key={bulb} class="light" />
          ))}
        </div>
      )}
      {fall > 0 && <Snow key={fall} />}
    </>
  );
}

/**
 * A flake lasts 4 to 7 seconds, so this keeps roughly 27 to 47 of them in the air.
 */
const NEXT_FLAKE_MS = 150;
/**
 * Picked by index, so each sign must be a single UTF-16 unit. Most emoji would be cut in half.
 */
const SHAPES = '❄❅❆•';
/** A random source of its own, so that the snow doesn't change the luck of the career. */
const wind = seeded('snow');
const between = (least: number, most: number) => least + wind() * (most - least);

const makeFlake = () => {
  // Sets both the length of the animation and the time of melting, so a flake is dropped once its
  // fall is over.
  const seconds = between(4, 7);
  const born = now();
  return {
    born,
    melts: born + seconds * 1_000,
    shape: SHAPES[Math.floor(wind() * SHAPES.length)],
    look: {
      left: `${between(0, 100)}%`,
      fontSize: `${between(8, 23)}px`,
      opacity: between(0.3, 0.8),
      animationDuration: `${seconds}s`,
    },
  };
};

function Snow() {
  const [flakes, setFlakes] = useState<readonly ReturnType<typeof makeFlake>[]>([]);
  useEffect(() => {
    const timer = setInterval(() => {
      setFlakes((falling) => [...falling.filter(({ melts }) => melts > now()), makeFlake()]);
    }, NEXT_FLAKE_MS);
    // Without this, the timer would go on after the snow has stopped.
    return () => clearInterval(timer);
  }, []);
  return (
    <div id="snow-container" aria-hidden="true">
      {flakes.map(({ born, shape, look }) => (
        <span key={born} class="snowflake" style={look}>
          {shape}
        </span>
      ))}
    </div>
  );
}
